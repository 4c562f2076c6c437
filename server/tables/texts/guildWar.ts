/** The battle log of the guild war. */
export default {
  5000601: '<color=#15539e>%s</color>击败了【%s】的<color=#e01b06>%s</color>，获得<color=#008409>%s</color>积分',
  5000602: '<color=#15539e>%s</color>没能战胜【%s】的<color=#e01b06>%s</color>，获得<color=#008409>%s</color>积分',
  5000603: '<color=#e01b06>%s</color>从【%s】来袭，<color=#15539e>%s</color>防守失败',
  5000604: '<color=#e01b06>%s</color>从【%s】来袭，被<color=#15539e>%s</color>击退',
};
