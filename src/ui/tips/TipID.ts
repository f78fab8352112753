/** The kinds of tooltips. */
export const TipID = {
    GOOD: "GOOD",
    EQUIP: "EQUIP",
    IMAGE: "IMAGE",
    STR: "STR",
    PAPER: "PAPER",
    GRAIL: "GRAIL",
    GRAIL_BAG: "GRAIL_BAG",
} as const;
