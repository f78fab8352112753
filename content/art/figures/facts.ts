import { isPerson, type Look, type Skin } from "./look";
import { BUILDS, isSoldier } from "./people/look";
import { HIPS } from "./people/pose";
import { rigOf } from "./rig";
import { HELPERS, PETS } from "./skins/beasts";
import { BOSSES, GENERALS } from "./skins/bosses";
import { BUILDINGS } from "./skins/buildings";
import { COSTUMES } from "./skins/costumes";
import { COMMON, DEAD, FACTIONS } from "./skins/enemies";
import { HEROES } from "./skins/heroes";
import { SOLDIERS } from "./skins/soldiers";
import { LORD } from "./skins/townsfolk";

/** What the table of unit skins has to know about the drawings; sizes in stage units at scale 1. */
export interface SkinFacts {
    /** The frame of the attack clip on which the hit lands, counted from 1. */
    frame: number;
    width: number;
    height: number;
    /** There is a second set of clips in the enemy's colours. */
    red: boolean;
}

/** Every skin that a unit can have. */
export const ALL_SKINS: Skin[] = [
    ...[HEROES, SOLDIERS, GENERALS, COMMON, FACTIONS, DEAD, BOSSES, PETS, HELPERS, BUILDINGS, LORD, COSTUMES].flat(),
];

const TWO_CAMPS = new Set([...SOLDIERS.map(({ id }) => id), 136, 189]);

/** Soldiers that fight on both sides: blue for ours, crimson for the enemy's. */
export const hasCrimson = (skin: Skin): boolean => TWO_CAMPS.has(skin.id);

/** Stage units for one unit of the drawing: soldiers are about 65 high, heroes taller. */
export const stageSize = ({ look, size }: Skin): number => size * (isPerson(look) && isSoldier(look) ? 0.37 : 0.44);

/** Width of the body and height of the head, weapons aside. */
function extent(look: Look): [number, number] {
    if (!isPerson(look)) return EXTENTS[look.kind];
    const { build = "normal", mount } = look;
    const [width, height, skull] = BUILDS[build];
    const upper = 39 * height + 80 * skull;
    // Names and bars of generals stand above their crowns and crests.
    const crown = look.hat && !isSoldier(look) ? 14 : 0;
    return mount ? [104, 72 + upper * 0.86 + crown] : [80 * Math.sqrt(width), HIPS * height + upper + crown];
}

const EXTENTS: Record<string, [width: number, height: number]> = {
    ...{ tiger: [104, 100], wolf: [104, 112], sheep: [88, 90], boar: [104, 92], bear: [100, 100], elephant: [130, 214] },
    ...{ qilin: [104, 124], baize: [104, 116], qiongqi: [104, 122], taotie: [104, 108], tortoise: [116, 112] },
    ...{ dragon: [120, 136], snake: [84, 106], phoenix: [100, 112], hawk: [96, 100], rooster: [96, 100], owl: [96, 100], crane: [96, 118] },
    ...{
        tower: [100, 226],
        tent: [150, 170],
        spikes: [136, 70],
        cart: [120, 106],
        catapult: [126, 124],
        chest: [98, 98],
        scarecrow: [70, 130],
    },
};

export const skinFacts: ReadonlyMap<number, SkinFacts> = new Map(
    ALL_SKINS.map(skin => {
        const [width, height] = extent(skin.look).map(units => Math.round(units * stageSize(skin)));
        return [skin.id, { frame: rigOf(skin.look).blow + 1, width, height, red: hasCrimson(skin) }];
    }),
);
