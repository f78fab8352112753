import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import type { snum } from "../../core/snum";
import { RewardUtils } from "../good/RewardUtils";
import type { RewardVO } from "../good/RewardVO";
import type { HeroGameVO } from "../hero/HeroGameVO";
import { Notice } from "../notify";
import { WantedProxy } from "../town/WantedProxy";
import { learn } from "./battleExp";
import type { StageVO } from "./StageVO";

/** The rewards of a victory, without its drops. */
export interface Victory {
    /** The experience of the lord and of each hero, without the VIP bonus. */
    lesson: readonly snum[];
    /** The rewards of the first victory; null for later ones. */
    rewards: RewardVO[] | null;
}

/** Grants the rewards of a victory except its drops, and marks the stage as won. */
export function winStage(stage: StageVO, heroes: readonly HeroGameVO[]): Victory {
    const { isComplete, baseInfo, lesson } = stage;
    const rewards = isComplete ? null : baseInfo.rewardArr;
    if (rewards) RewardUtils.addMulti(rewards, false);
    const wanted = WantedProxy.instance.checkMission(baseInfo.id);
    if (wanted.length) {
        RewardUtils.addMulti(wanted, false);
        Notice.topText(Lang.load(CommonText.RECEIVED, null, RewardUtils.concatName(wanted)));
    }
    learn(lesson, heroes);
    stage.complete();
    return { lesson, rewards };
}
