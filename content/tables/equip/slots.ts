/*
 * Fills the tables of what can be improved on the slots themselves: the gem attribute of each, the
 * forging steps and the quality steps.
 */
import type { BodyInforVORow } from "../../../src/config/goods/BodyInforVO";
import type { ForgeArgInforVORow } from "../../../src/config/goods/ForgeArgInforVO";
import type { ForgeInforVORow } from "../../../src/config/goods/ForgeInforVO";
import type { QualityInforVORow } from "../../../src/config/goods/QualityInforVO";
import { byLevel, goods } from "../cells";
import { GEMS } from "../gems";

/**
 * The slot is the position in GEMS, so reordering the gems would move them to other slots.
 */
export const body: BodyInforVORow[] = GEMS.map(({ attribute }, slot) => ({ id: slot, att_id: attribute }));

const FORGE_STEPS = 20;
const SURE_STEPS = 5;

/**
 * Up to level 5 forging cannot fail; then each level takes 4 off, so level 6 has 96 and level 20
 * has 40. The limit runs from 0 to 95.
 */
export const body_forge: ForgeInforVORow[] = byLevel(FORGE_STEPS, level => ({
    level,
    rate: 100 - 4 * Math.max(0, level - SURE_STEPS),
    limit: 5 * (level - 1),
    need_list: goods("GOLD", 60 * level * level),
}));

/** Attributes that pieces themselves have: health, attack and the defences. */
const FORGED = [3, 4, 5, 6];

export const body_forge_arg: ForgeArgInforVORow[] = FORGED.flatMap(id =>
    byLevel(FORGE_STEPS, level => ({ id, level, ratio: Math.round((1 + 0.06 * level) * 100) / 100 })),
);

const QUALITY_RATES = [100, 80, 60, 45, 30];

/**
 * Adding a rate adds a quality. Iron grows with the square: 20, 80, 180, 320, 500.
 */
export const body_quality: QualityInforVORow[] = QUALITY_RATES.map((rate, index) => ({
    id: index + 1,
    rate,
    need_list: goods("DARK_IRON", 20 * (index + 1) ** 2),
}));
