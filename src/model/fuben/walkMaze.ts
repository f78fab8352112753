import { row } from "../../config/row";
import { RewardUtils } from "../good/RewardUtils";
import type { RewardVO } from "../good/RewardVO";
import type { DXC_FubenVO } from "./DXC_FubenVO";
import type { DxcElementVO } from "./DxcElementVO";

interface Walk {
    rewards: RewardVO[];
    /** The enemies to fight now. */
    enemies: DxcElementVO[];
    /** The walk is paid; if not, it is paid when the battle starts. */
    paid: boolean;
}

export function payWalk(maze: DXC_FubenVO, col: number, row: number): void {
    maze.curNum.add(-maze.countNeed(col, row));
}

/** Ends a walk: grants the treasures next to the destination; the player stays there unless there are enemies. */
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

/** Grants the reward of a cleared layer and enters the next one. */
export function endLayer(maze: DXC_FubenVO): RewardVO[] {
    if (!maze.isAllFinish) return [];
    const { rewardArr, id } = maze.curInfo;
    RewardUtils.addMulti(rewardArr, false);
    maze.activeLayer(id + 1);
    return rewardArr;
}
