import { ids } from "../../core/ids";

/** The dungeons by their ids; these short names stand in classes, tables, views and pictures. */
export const Dungeon = {
    /** 点将台, the trial: three challengers a day; who beats a hero gets his tokens. */
    DJT: 1,
    /** 舌战群儒, the quiz. */
    SZQR: 2,
    /** 远航探险, the voyage on a sea of 49 fields. */
    YHTX: 3,
    /** 伏击战, the ambush: enemies walk along a path past the heroes. */
    FJZ: 4,
    /** 地下城, the maze. */
    DXC: 5,
    /** 圣灵岛, the holy island and its two keepers. */
    SLD: 6,
    /** 四灵遗迹, the ruins of the four beasts. */
    SLYJ: 7,
    /** 镜像台, the mirror: a hero against his own likenesses. */
    JXT: 8,
    /** 劫镖车, the raid on carts. */
    JBC: 9,
    /** 百炼场, the climb that starts over every day. */
    BLC: 10,
    /** 烈风之地, the land of winds: wave after wave. */
    LFZD: 11,
    /** 宠灵试炼, the trial of the pets. */
    CLSL: 12,
} as const;

export type Dungeon = (typeof Dungeon)[keyof typeof Dungeon];

ids("fuben", Dungeon);
