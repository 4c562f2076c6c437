/**
 * Numbers of the game's rules that texts tell, too. Those that the client reads are settings: `settings.ts`. Times are
 * those of `time/Schedule.ts`.
 */

// Arenas.
/** When the arenas pay their ranking, every day. */
export const RANKING_TIME = '21:00';
export const TEAM_ARENA = { opensOnMonday: '08:00', closesOnSunday: '22:00', challenges: 5, recoveryHours: 2 };
export const CROSS_ARENA = { signUpEnds: '21:00', meleeBegins: '22:00', meleeEnds: '22:00', bracketSize: 8, wins: 2 };
export const REPLAY_DAYS = 7;

// Towers, trials and dungeons.
export const TOWER = { recoveryMinutes: 30, floorsPerPrize: 10 };
export const ETERNAL_TOWER_FIGHTS = 5;
/** The camp trial fills the player's stock up to these amounts each day. */
export const CAMP_TRIAL = { tokens: 10, sweepTickets: 3 };
/** Levels of a job's road from one milestone to the next. */
export const MILESTONE_STEP = 5;
export const TEAM_DUNGEON = { rewards: 3, purchases: 3, freeHires: 4 };
export const ACTIVITY_BOSS = { freeFights: 3, purchases: 3 };

// The guild.
export const GUILD = { impeachmentHours: 24, boxHours: 24, searchPauseHours: 2 };
export const GUILD_WAR = {
  roundBegins: '08:00',
  roundEnds: '22:00',
  lastRoundEnds: '20:00',
  pointsForWin: 3,
  pointsForLoss: 1,
  pointsForVictory: 20,
};

// Shares in percent.
export const SKIN_REFUND = 50;
/** Of the stones spent on a war spirit that is resolved. */
export const SPIRIT_STONE_REFUND = 50;
export const GUILD_SKILL_GOLD_REFUND = 50;
/** Of the best level in the blood temple, so much is passed by itself. */
export const SWEPT_TEMPLE = 50;

// Offers, in days and minutes.
/** In all, for the second of the first-charge gifts. */
export const FIRST_CHARGE_YUAN = 100;
export const CARNIVAL_DAYS = 28;
/** Free VIP for those who are online so long in a server's first days. */
export const VIP_GIFT = { days: 40, minutes: 30 };

// What wins a head or a frame.
export const HONOURS = {
  signInFrameDay: 7,
  signInHeadDay: 18,
  towerHeadFloor: 100,
  towerFrameFloor: 200,
  weeklyTasks: 6,
  loginDays: 100,
};

// The rest.
/** The hero's level. */
export const INSCRIPTION_LEVEL = 100;
/** Tasks that complete a day. */
export const DAILY_TASKS = 5;
/** The first stages of a guild's adventure that open the mission. */
export const MISSION_STAGE = 1;
export const TEAM_NAME_LENGTH = 8;
export const FIREWORK_DAYS = 3;
export const EXPLORED_HOURS = 2;
export const GOLD_TOUCH_HOURS = [0, 8, 16] as const;
export const NICK_LENGTH = 6;
/** Up to this star, summoned heroes can be resolved by themselves. */
export const AUTO_RESOLVE_STAR = 2;
export const LUCKY_SHARE_HOURS = 24;
