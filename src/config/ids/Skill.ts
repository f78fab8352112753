import { ids, type RowID } from "../../core/ids";

/** Skills that code asks about from outside; each one's own class carries its number. */
export type Skill = RowID<"skill">;

export const Skill = ids("skill", {
    HANDY: 211,
    FROST_ARROW: 607,
});
