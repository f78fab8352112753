import { ids, type RowID } from "../../core/ids";

/** Birds that code asks for by itself. */
export type Bird = RowID<"bird">;

export const Bird = ids("bird", { FIRST: 1 });
