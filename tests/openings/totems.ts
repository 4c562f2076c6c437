import { TotemData } from '#app/data/TotemData';
import type { Openings } from '.';

const totem = { id: 1, activeLv: 30, passives: [1, 2].map(order => ({ order, level: 5 })) };

export default {
  TotemMainView: () => ({ totemId: 0 }),
  TotemInfoView: () => totem,
  TotemSkillPreviewView: () => ({ type: 0, id: 1 }),
  TotemSkillTipsView: () => ({ flag: 1, totem }),
  TotemSkillTuPoView: () => TotemData.getTotemDataById(1),
} satisfies Openings;
