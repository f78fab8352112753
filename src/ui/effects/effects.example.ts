import { Good } from "../../config/ids/Good";
import { Layers } from "../../core/Layers";
import { EffectManager } from "./EffectManager";
import { SkillNameClip } from "./SkillNameClip";

export default {
    TIP_KUANG_UI: () => EffectManager.addPopText("粮草不够了，先去城里收一收。"),
    REWARD_TEXT: () => EffectManager.addRewardText(Good.OLD_JAR, 12),
    SKILL_NAME_CLIP: () => SkillNameClip.start("青龙斩", 0, { vo: { baseInfo: { icon: "ROLE_ICON601_png" } } }, 430, 270, Layers.popLayer),
};
