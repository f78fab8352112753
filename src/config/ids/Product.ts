import { type ID, ids, type RowID } from "../../core/ids";

/** What is sold for money. */
export type Product = RowID<"server_indent">;

export const Product = ids("server_indent", {
    MONTH_CARD: 1,
    FOREVER_CARD: 2,
    GROWTH_FUND: 3,
    HELL_PASS: 59,
});

/** The kinds of products. */
export type ProductKind = ID<"server_indent.label">;

export const ProductKind = ids("server_indent.label", {
    MONTH_CARD: 1,
    FOREVER_CARD: 2,
    GROWTH_FUND: 3,
    TOP_UP: 4,
    LIMITED_PACK: 5,
    NEWCOMER_OFFER: 10,
    TIME_BOX: 11,
    PARTY: 12,
    HELL_PASS: 13,
});

/** What members give to their guild. */
export type Donation = RowID<"server_donate">;

export const Donation = ids("server_donate", { RICHEST: 3 });
