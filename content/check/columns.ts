import type { Tables } from "../../src/config/Tables";
import type { Table } from "./Book";
import type { Cell } from "./cells";
import { campaign } from "./columns/campaign";
import { dungeons } from "./columns/dungeons";
import { goods } from "./columns/goods";
import { heroes } from "./columns/heroes";
import { payments } from "./columns/payments";
import { pets } from "./columns/pets";
import { progress } from "./columns/progress";
import { texts } from "./columns/texts";
import { town } from "./columns/town";
import { unions } from "./columns/unions";

/** What each cell of each table must be; a column without a rule is a fault of the types. */
export type AllColumns = { [table in Table]: { [column in keyof Required<Tables[table][number]>]: Cell } };

export const columns: AllColumns = {
    ...texts,
    ...campaign,
    ...dungeons,
    ...heroes,
    ...goods,
    ...town,
    ...pets,
    ...progress,
    ...payments,
    ...unions,
};
