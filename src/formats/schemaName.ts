/** The name of a request's field in the protocol-buffers schema. Only the login type has another one than in JSON. */
export const schemaName = (field: string): string => (field === 'login_type' ? 'loginType' : field);
