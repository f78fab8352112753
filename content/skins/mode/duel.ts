/*
 * Builds the battle bars, clocks and result screens for two modes, duel and solo, from a few
 * shared functions. Flags choose the differences: colour, mirrored side, mana bar and room for
 * rewards. The functions run once, when the module loads, and each export gets a tree of its own.
 * Both modes use the same part names, so a name changed in a shared function changes in both.
 */
import type { SkinNode } from "../../../src/engine/Theme";
import { screen } from "../kit";
import { gold, image } from "../kitButtons";
import { bar, glass } from "../kitCells";
import { type Part, put, skin } from "../kitLayout";
import { digits, label } from "../kitText";
import { band, victoryRibbon, wordOfVictory } from "../victory";

type Dye = "GREEN" | "RED";

/** Health and mana of a side; the bars shrink towards the outer end. */
const strength = (dye: Dye, mirrored: boolean, mana: boolean): SkinNode => {
    // Mirrors a box inside the 420 wide panel. The name, 200 wide at 14, moves to 420 - 14 - 200 =
    // 206, and the health number, 110 wide at 296, moves to 14.
    const at = (left: number, w: number): { left: number } => ({ left: mirrored ? 420 - left - w : left });
    const fill = (name: string, colour: "GREEN" | "RED" | "BLUE", h: number): Part => {
        const plain = bar(name, 400, colour, undefined, h);
        // The half turn makes the bar shrink the other way, but it also swings the bar round its
        // top left corner. That is why the mirrored health bar is put at (410, 49): 400 wide and
        // 20 high, it covers 10 to 410 and 29 to 49, just like the plain one.
        return mirrored ? { ...plain, rotation: 180 } : plain;
    };
    return skin(
        420,
        mana ? 74 : 56,
        put({ ...glass(), w: 420, h: mana ? 74 : 56 }, { left: 0, top: 0 }),
        put(label("txtName", "bright", { w: 200, size: 17, align: mirrored ? "right" : "left" }), { ...at(14, 200), top: 3 }),
        put(digits("txtHP", "light", { w: 110, align: mirrored ? "left" : "right" }), { ...at(296, 110), top: 5 }),
        put(fill("imgHP", dye, 20), { left: mirrored ? 410 : 10, top: mirrored ? 49 : 29 }),
        put(digits("txtPer", "count", { w: 100, size: 14, align: "center" }), { left: 160, top: 29 }),
        ...(mana
            ? [
                  put(fill("imgMP", "BLUE", 14), { left: mirrored ? 410 : 10, top: mirrored ? 66 : 52 }),
                  put(digits("txtMP", "count", { w: 100, size: 11, align: "center" }), { left: 160, top: 51 }),
              ]
            : []),
    );
};

/**
 * The first bar ends at 10 + 420 = 430 and the second starts at 530, which leaves 4 on either side
 * of the clock between 434 and 526. A wider panel would run into it.
 */
export const BATTLE_DUEL_BAR0 = strength("GREEN", false, true);
export const BATTLE_DUEL_BAR1 = strength("RED", true, true);
export const BATTLE_SOLO_BAR0 = strength("GREEN", false, false);
export const BATTLE_SOLO_BAR1 = strength("RED", true, false);

/** Code puts the strengths at (10, 2) and (530, 2), beside the clock. */
const clock = (): SkinNode =>
    screen(
        put({ ...glass(), w: 92, h: 44 }, { left: 434, top: 2 }),
        put(digits("txtTime", "bright", { w: 92, size: 24, align: "center" }), { left: 434, top: 7 }),
    );

export const BATTLE_DUEL_TOP_UI = clock();
export const BATTLE_SOLO_TOP_UI = clock();

/** A dark band between two lines, for the score and, if there are any, the rewards that code lays at (480, 368). */
const spoils = (rewards: boolean): Part[] => {
    // The band starts at 310, so it ends at 470 with rewards and at 380 without. The close button
    // follows it, at 484 or 410; change these heights and the button's two places together.
    const h = rewards ? 160 : 70;
    return [...band(310, h), put(label("txtScore", "bright", { w: 400, size: 24 }), { left: 280, top: rewards ? 322 : 328 })];
};

/**
 * The title parts are handed on to the ribbon, so their places count within it and not on the
 * screen. The duel passes two labels 4 apart, which need the same text to look like one title with
 * a shadow.
 */
const victory = (rewards: boolean, ...title: Part[]): SkinNode =>
    screen(
        ...victoryRibbon(-116, 70, ...title),
        ...spoils(rewards),
        put(gold("btnClose", "回去", "L", 170), { left: 395, top: rewards ? 484 : 410 }),
    );

const defeat = (rewards: boolean): SkinNode =>
    screen(
        put(image("LABEL_WORD_LOSE1_png", 360, 110, "imgWord"), { left: 300, top: 130 }),
        ...spoils(rewards),
        put(gold("btnClose", "回去", "L", 170), { left: 395, top: rewards ? 484 : 410 }),
    );

/** The title lies on its own shadow. */
export const BATTLE_DUEL_WIN_UI = victory(
    true,
    put(label("txt0", "great", { w: 400, size: 50, spacing: 12, colour: "#5a0d08", outline: "#5a0d08" }), { left: 50, top: 66 }),
    put(label("txt1", "great", { w: 400, size: 50, spacing: 12 }), { left: 50, top: 62 }),
);
export const BATTLE_DUEL_LOSE_UI = defeat(true);
export const BATTLE_SOLO_WIN_UI = victory(false, wordOfVictory());
export const BATTLE_SOLO_LOSE_UI = defeat(false);
