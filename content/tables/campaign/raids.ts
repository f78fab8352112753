/*
 * Builds the raids on towns and their drops from the one list RAIDS. The index of a raid gives its
 * drop id in both tables, BASE.rob + raid + 1, so the first raid and its drop meet at 22901.
 */
import type { Tables } from "../../../src/config/Tables";
import { BASE, draws } from "../cells";
import { enemy } from "../enemies";
import { roleNamed } from "../people";
import { band, bandText, rolesIn } from "../waves";

/** Stats at the start; they grow with the lord's level, see Rob_Wave_Handler. */
const RAIDERS = { health: 450, attack: 20 };
/**
 * Used for the chief alone; the other roles of a raid take RAIDERS.
 */
const CHIEFS = { health: 600, attack: 34 };

/** The boss of each raid on a town, and its waves. */
const RAIDS: [chief: string, waves: string][] = [
    ["程远志", "f fw f wa fw fa"],
    ["李傕", "f c fc ca fc c"],
    ["纪灵", "f fa fa f fa fg"],
    ["邢道荣", "f fa w fa fw f"],
    ["沙摩柯", "a fa a wa fa a"],
    ["庞德", "c fc c ca fc cg"],
];

/**
 * Written before the H at the head of each wave.
 */
const WAVE_SECONDS = 15;

/**
 * The size given to band grows by one a wave, from 7 to 12 over six waves. The chief is in no
 * band: he is appended to the text of the last wave, and his record is put before the others by
 * hand.
 */
export const mission_rob: Tables["mission_rob"] = RAIDS.map(([name, kinds], raid) => {
    const chief = roleNamed(name);
    const bands = kinds.split(" ").map((kind, wave) => band(kind, 7 + wave, {}));
    const waves = bands.map((people, wave) => `${WAVE_SECONDS}H${bandText(people)}${wave === bands.length - 1 ? `|${chief}&1` : ""}`);
    const records = rolesIn(bands).map(role => enemy(role, 30, { ground: RAIDERS, armour: 0 }));
    return {
        att_list: [enemy(chief, 30, { kind: "boss", ground: CHIEFS, armour: 0 }), ...records].join(";"),
        wave_list: waves.join(";"),
        drop: BASE.rob + raid + 1,
    };
});

/** Drops of a defended town: gold, and two random goods. */
export const drop: Tables["drop"] = RAIDS.map((_, raid) => ({
    id: BASE.rob + raid + 1,
    amount: 2,
    reward: "1000&6000&12000",
    list: draws(
        [30, "GRAIN", 20, 40],
        [15, "MAP_SOUTH", 1],
        [15, "BIG_JAR", 1, 2],
        [10, "TRAIN_ORDER", 5, 10],
        [10, raid % 2 ? "WINE" : "WAR_BOOK", 1],
        [10, raid % 3 ? "SNACK" : "HORSE", 1],
        [10, raid % 2 ? "SWORD" : "PAINTING", 1],
    ),
}));
