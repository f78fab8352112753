import { row } from "../../config/row";
import { RewardUtils } from "../good/RewardUtils";
import type { RewardVO } from "../good/RewardVO";
import type { DXC_FubenVO } from "./DXC_FubenVO";
import type { DxcElementVO } from "./DxcElementVO";

interface Walk {
    rewards: RewardVO[];
    /** Who is to be fought now. */
    enemies: DxcElementVO[];
    /** It has led to something; otherwise it is paid for when the fight begins. */
    paid: boolean;
}

export function payWalk(maze: DXC_FubenVO, col: number, row: number): void {
    maze.curNum.add(-maze.countNeed(col, row));
}

/** Ends a walk: the treasures beside its goal are taken, and where no enemy stands in the way the player stays. */
export function endWalk(maze: DXC_FubenVO, goal: { index: number; col: number; row: number }, around: readonly DxcElementVO[]): Walk {
    const enemies = around.filter(({ isEnemy }) => isEnemy);
    const rewards: RewardVO[] = [];
    for (const { isEnemy, baseInfo, status } of around) {
        if (isEnemy) continue;
        status.setv(1);
        RewardUtils.concatList(row("reward", baseInfo.value).list, rewards);
    }
    const paid = rewards.length > 0 || !enemies.length;
    if (paid) payWalk(maze, goal.col, goal.row);
    if (!enemies.length) maze.curPos = goal.index;
    RewardUtils.addMulti(rewards, false);
    return { rewards, enemies, paid };
}

/** The reward of a layer that is done; the next one begins. */
export function endLayer(maze: DXC_FubenVO): RewardVO[] {
    if (!maze.isAllFinish) return [];
    const { rewardArr, id } = maze.curInfo;
    RewardUtils.addMulti(rewardArr, false);
    maze.activeLayer(id + 1);
    return rewardArr;
}
