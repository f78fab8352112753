import type { PointData } from "pixi.js";
import { BattleManager } from "../battle/BattleManager";
import { MathUtils } from "../core/utils/MathUtils";

const places = (...list: [x: number, y: number][]): readonly PointData[] => list.map(([x, y]) => ({ x, y }));

/** Positions of the barracks, and the paths on which units enter the field. */
export class MissionUtils {
    static readonly BARRACK_POS = places([242, 241], [242, 320], [148, 207], [148, 357], [65, 280]);
    /** Position of each barrack's hero. */
    static readonly HERO_POS = places([563, 206], [563, 295], [492, 173], [492, 330], [420, 250]);
    static readonly BARRACK_PATHS = [
        places([242, 252], [350, 255], [390, 270]),
        places([242, 329], [310, 339], [350, 284], [390, 270]),
        places([148, 217], [242, 219], [350, 255], [390, 270]),
        places([148, 371], [264, 359], [350, 284], [390, 270]),
        places([35, 298], [184, 300], [350, 255], [390, 270]),
    ];
    static readonly ENEMY_PATHS = places([1800, 303], [1740, 303]);
    static readonly RECT_ENEMY = { x: 1610, y: 160, width: 100, height: 230 };

    /** A soldier's path out of his barrack. */
    static createFriendPaths(index: number): PointData[] {
        return [...MissionUtils.BARRACK_PATHS[index], randomIn(BattleManager.instance.rect_far)];
    }

    /** An enemy's path out of the gate. */
    static createEnemyPaths(): PointData[] {
        return [...MissionUtils.ENEMY_PATHS, randomIn(MissionUtils.RECT_ENEMY)];
    }
}

const randomIn = (rect: typeof MissionUtils.RECT_ENEMY): PointData => ({ x: MathUtils.randRectX(rect), y: MathUtils.randRectY(rect) });
