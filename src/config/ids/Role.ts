import { ids, type RowID } from "../../core/ids";

/** Units that code puts on the field by itself. */
export type Role = RowID<"role">;

export const Role = ids("role", {
    MINER: 105,
    HORSEMAN: 108,
    WOODCUTTER: 109,
    BUILDER: 111,
    SKILL_GUARDIAN: 130,
    SKILL_BEAST: 131,
    SEA_SERPENT: 132,
    PIRATE: 133,
    ELDER: 134,
    SENTRY_TOWER: 136,
    SHEEP: 140,
    WATCHTOWER: 141,
    CART: 142,
    CHEST_MONSTER: 187,
    SERVER_BOSS: 188,
    BONES: 189,
    REPAIRMAN: 221,
    FIRE_SNAKE: 222,
});

/** What a unit is; buildings count with carts, towers and the like. */
export const Unit = ids("role.type", { SOLDIER: 0, HERO: 1, BUILDING: 2 });

/** What the enemy builds in missions. */
export type Building = RowID<"role">;

export const Building = ids("role", {
    CAMP: 213,
    HEALING_TOWER: 214,
    FIRE_TOWER: 215,
    STRENGTH_TOWER: 216,
    WEAKNESS_TOWER: 217,
    ARROW_TOWER: 218,
    BARRICADE: 219,
    REPAIR_HALL: 220,
});

/** The beasts of the ruins. */
export type Beast = RowID<"role" | "fuben_slyj">;

export const Beast = ids(["role", "fuben_slyj"], { QINGLONG: 180, BAIHU: 181, ZHUQUE: 182, XUANWU: 183 });

/** Generals who take the place of heroes in the maze. */
export const Substitute = ids("role", {
    HUA_XIONG: 201,
    YAN_LIANG: 202,
    WEN_CHOU: 203,
    JI_LING: 204,
    ZHANG_BAO: 205,
    ZHANG_LIANG: 206,
    LI_JUE: 207,
    PANG_DE: 208,
    SHAMOKE: 209,
    WUTUGU: 210,
    SUN_JIAN: 211,
    XING_DAORONG: 212,
});
