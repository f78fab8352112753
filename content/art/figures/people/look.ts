/** Describes a person's looks, from which all clips are drawn. Colours are "#rrggbb". */
export interface PersonLook {
    kind: "person";
    build?: keyof typeof BUILDS;
    /** A name from SKINS, or a colour. */
    skin?: string;
    eye?: "hero" | "round" | "lady" | "calm" | "fierce" | "old" | "glow" | "dot";
    iris?: string;
    /** Slant of the brows from 1 (kind) to 6 (angry), and their width. */
    brow?: number;
    browWidth?: number;
    mouth?: "smile" | "small" | "stern" | "grin" | "open" | "o" | "fang";
    blush?: number;
    scar?: boolean;
    patch?: boolean;
    paint?: string;
    hair?: "top" | "long" | "pony" | "bangs" | "wild" | "mid" | "buns" | "bald";
    hairColour?: string;
    beard?: string;
    beardColour?: string;
    hat?: string;
    hatColour?: string;
    trim?: string;
    plume?: string;
    /** Name of a head that is not human, see CREATURES. */
    creature?: string;
    wear?: "lamellar" | "plate" | "robe" | "dress" | "vest" | "belly" | "bare" | "rags" | "pyjamas";
    main: string;
    second: string;
    /** Edges of armour and cloth: gold unless told otherwise. */
    edge?: string;
    cape?: string;
    fur?: string;
    weapon?: string;
    weaponColour?: string;
    /** Shield or second weapon. */
    off?: string;
    offColour?: string;
    mount?: "horse" | "war";
    mountColour?: string;
    quiver?: boolean;
    /** No legs: the robe fades into a tail. */
    ghost?: boolean;
    /** Colour of the blade's trail. */
    trail?: string;
}

export const SKINS: Record<string, string> = {
    fair: "#ffdcbc",
    normal: "#fbcb9d",
    tan: "#e6a874",
    dark: "#b5784c",
    red: "#dd7458",
    pale: "#efe6ea",
    blue: "#7f9fdc",
    green: "#8fbf6a",
    violet: "#a98ad0",
    crimson: "#d2504a",
    bone: "#f2ead2",
};

/** Width, height and head, as factors on a common soldier. */
export const BUILDS = {
    normal: [1, 1, 1],
    giant: [1.32, 1.17, 0.96],
    fat: [1.5, 1.04, 1],
    slim: [0.88, 1, 0.97],
    small: [0.9, 0.86, 1.02],
} as const;

export const GOLD = "#f2c14a";
export const STEEL = "#dfe6ee";
export const WOOD = "#9a5b34";
export const HAIR = "#453139";

export const skinOf = (look: PersonLook): string => SKINS[look.skin ?? "normal"] ?? look.skin;
export const edgeOf = (look: PersonLook): string => look.edge ?? GOLD;
export const isRobed = (look: PersonLook): boolean => look.wear === "robe" || look.wear === "dress";
/** Soldiers have plain dots for eyes, which sets the generals apart. */
export const isSoldier = (look: PersonLook): boolean => look.eye === "dot";
