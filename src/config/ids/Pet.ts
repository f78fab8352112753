import { ids, type RowID } from "../../core/ids";

/** Pets that the altars bring; each has a role of the same id. */
export type Pet = RowID<"pet" | "role">;

export const Pet = ids(["pet", "role"], { QILIN: 184, BAIZE: 185 });
