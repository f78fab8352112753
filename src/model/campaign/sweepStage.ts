import { RewardUtils } from "../good/RewardUtils";
import type { RewardVO } from "../good/RewardVO";
import { LordProxy } from "../lord/LordProxy";
import { learnRuns } from "./battleExp";
import type { StageVO } from "./StageVO";

/** Repeats won battles without fighting: pays energy, grants experience and drops. Null, without a message, when energy is short. */
export function sweepStage(stage: StageVO, runs: number): RewardVO[] | null {
    const { instance: lord } = LordProxy;
    const energy = runs * stage.energy;
    if (energy <= 0 || energy > lord.curEnergy.v || !lord.checkEnergyUse(energy)) return null;
    learnRuns(stage.baseInfo.expMulti!, lord.vo.hero.pick(lord.sweep), runs);
    stage.countFights(runs);
    const rewards = RewardUtils.collect(runs, () => stage.baseInfo.dropInfo!.countReward());
    RewardUtils.concatList(stage.findWanted(), rewards);
    RewardUtils.addMulti(rewards, false);
    return rewards;
}
