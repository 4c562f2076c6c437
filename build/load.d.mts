export function load<Module>(file: string): Promise<Module>;
