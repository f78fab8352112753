import { ids, type RowID } from "../../core/ids";

/** Skills that code asks about from outside; each one's own class carries its number. */
export type Skill = RowID<"skill">;

export const Skill = ids("skill", {
    FELLING: 205,
    HANDY: 211,
    MINING: 217,
    FROST_ARROW: 607,
});
