// Durations in seconds.

export const MINUTE = 60;
export const HOUR = 3600;
/** A calendar day is an hour longer or shorter when summer time changes. */
export const DAY = 86_400;

/** The weekdays in the schedules of tables, as `Date.getDay` counts them. */
export const WEEKDAYS = ['SUN', 'MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT'];
