import { cons, type GItem, json, lan, num, nums, text } from './forms';

/** Settings, texts, unlocks, messages, sounds. */
export const shared = {
  ErrorCodeCfg: { id: num, language: lan },
  FunctionOpenCfg: {
    functionId: num,
    name: lan,
    defaultBtn: num,
    con: cons,
    showBtn: num,
    parentFunId: num,
    des: lan,
    /** Without a list, gold and diamonds. */
    resBar: null as GItem[] | null,
    desBar: lan,
    desCon: lan,
    funIcon: text,
    showHerald: num,
    funDes: lan,
    isPurFun: num,
  },
  FunOpenBtnCfg: { id: num, plat: text, type: num, functionId: num, btn: num, btn1: num },
  /** Each setting fills the columns that it needs. */
  GlobalCfg: {
    id: num,
    jsonValue: json,
    strValue: null as string | null,
    intValue: null as number | null,
    listValue: null as (number | string)[] | null,
    mapValue: null as Record<string, number> | null,
  },
  InterfaceIdCfg: {
    id: num,
    interfaceId: num,
    parameter: json,
    functionId: num,
    actType: num,
    activeId: nums,
    icon: text,
    desId: lan,
  },
  LanguageCfg: { id: num, text: text },
  MessagePushCfg: { id: num, funId: num, title: text, desc: text, jump: num },
  RoleAttributeCfg: { id: num, name: lan, showType: num, unitType: num, getPath: num },
  SoundCfg: { id: num, type: num, res: text, type1: num, volume: num },
};
