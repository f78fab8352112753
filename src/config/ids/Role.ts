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
    PIRATE_CHIEF: 132,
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
