import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import type { ArgData } from "../ArgData";
import { flag, num } from "../cells";
import type { GatherData } from "../GatherData";
import { ParseUtils } from "../ParseUtils";
import { RewardedInforVO, type RewardedInforVORow } from "../RewardedInforVO";
import { Fjz_Ground_Info } from "./Fjz_Ground_Info";
import { Fjz_Wave_Data } from "./Fjz_Wave_Data";

export interface Fjz_Infor_VORow extends RewardedInforVORow {
    /** 1 = can be played */
    version?: number;
    /** wood at the start */
    wood?: number;
    /** mine at the start */
    mine?: number;
    /** battle_gather id&number of points, joined by "|" */
    gather_list: string;
    /** Enemy stat records (see ArgData) joined by ";". */
    arg_list: string;
    /**
     * Waves joined by ";", each seconds "H" entries joined by "|"; an entry is role id&amount&path&hit point factor&attack
     * factor, the path counted from 1, 0 = any.
     */
    wave_list: string;
    /** JSON of a Fjz_Layout, the map. */
    layout: string;
}

/** The map of a level on a field of 1920 by 540. */
export interface Fjz_Layout {
    /** BATTLE_BG number */
    bg: number;
    /** x&y&tile id&FJZ_GROUND_TILE number */
    ground: string[];
    /** Tile ids from a path's start to its end, joined by "&". */
    path: string[];
    /** x&y of the places for heroes */
    stand: string[];
    /** x&y&width&height of the rectangles for gather points */
    gather: string[];
}

/** A picture on the field; the anchor is in pixels. */
interface FieldPicture {
    key: string;
    x: number;
    y: number;
    ax: number;
    ay: number;
}

/** A level of the path-defence dungeon. */
export class Fjz_Infor_VO extends RewardedInforVO {
    readonly isVersion: boolean;
    readonly wood: number;
    readonly mine: number;
    readonly gatherArr: GatherData[];
    readonly attArr: ArgData[];
    readonly waveArr: Fjz_Wave_Data[];
    readonly groundArr: Fjz_Ground_Info[];
    readonly pathArr: number[][];
    readonly standArr: number[][];
    readonly areaArr: number[][];
    readonly bgID: number;
    private pictures: FieldPicture[] | null = null;

    constructor(row: Fjz_Infor_VORow) {
        super(row);
        this.isVersion = flag(row.version);
        this.wood = num(row.wood);
        this.mine = num(row.mine);
        this.gatherArr = ParseUtils.newGather(row.gather_list);
        this.attArr = ParseUtils.newArg(row.arg_list);
        this.waveArr = row.wave_list.split(";").map(wave => new Fjz_Wave_Data(wave));
        const layout = JSON.parse(row.layout) as Fjz_Layout;
        this.groundArr = layout.ground.map(record => new Fjz_Ground_Info(record));
        this.pathArr = layout.path.map(record => ArrayUtils.stringToNumArr(record));
        this.standArr = layout.stand.map(record => ArrayUtils.stringToNumArr(record));
        this.areaArr = layout.gather.map(record => ArrayUtils.stringToNumArr(record));
        this.bgID = layout.bg;
    }

    /** The points an enemy walks through, a little aside for each one. */
    createPath(index: number): { x: number; y: number }[] {
        return this.pathArr[index].map(id => {
            const tile = this.getGroundInfo(id)!;
            return { x: tile.posx + 10 + MathUtils.randomIntWithMax(0, 40), y: tile.posy + 10 + MathUtils.randomIntWithMax(0, 20) };
        });
    }

    getGroundInfo(id: number): Fjz_Ground_Info | null {
        return this.groundArr.find(tile => tile.id === id) ?? null;
    }

    /** Whether the tile is the end of a path, where one of the player's towns stands. */
    isEndPoint(id: number): boolean {
        return this.pathArr.some(path => path.at(-1) === id);
    }

    /** What a small picture of the level is drawn from: the background, then the tiles, a town at the end of each path. */
    get preview(): FieldPicture[] {
        this.pictures ??= [
            { key: `BATTLE_BG${this.bgID}_jpg`, x: 0, y: 0, ax: 0, ay: 0 },
            ...this.groundArr.map(({ id, skin, posx, posy }) =>
                this.isEndPoint(id)
                    ? { key: "BTN_TOWN_LARGE_DOWN_png", x: posx + 30, y: posy + 20, ax: 32, ay: 52 }
                    : { key: `FJZ_GROUND_TILE${skin}_png`, x: posx, y: posy, ax: 0, ay: 0 },
            ),
        ];
        return this.pictures;
    }
}
