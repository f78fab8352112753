import { ArrayUtils } from "../../core/utils/ArrayUtils";

/** One entry of a mission's "build_list". */
export interface MissionBuildRow {
    /** role id of the building, which picks its kind */
    id: number;
    /** The wave whose coming-out wakes it. */
    wave: number;
    hp: number;
    /** Numbers joined by "&", by kind of building. */
    param: string;
    x: number;
    y: number;
}

/** An enemy building of a mission. */
export class MissionBuildData {
    readonly id: number;
    readonly wave: number;
    readonly hp: number;
    readonly param: number[];
    readonly posx: number;
    readonly posy: number;

    constructor(build: MissionBuildRow) {
        this.id = build.id;
        this.wave = build.wave;
        this.hp = build.hp;
        this.param = ArrayUtils.stringToNumArr(build.param);
        this.posx = build.x;
        this.posy = build.y;
    }
}
