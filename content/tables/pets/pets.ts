/*
 * Builds the tables for pets: the kinds themselves, their souls, stars, growth and latent
 * attributes, and the altars that breed them. `PETS` is the source of `pet`, `pet_soul`,
 * `pet_star` and `reward`, which refer to each other by computed ids: `soulId` links a pet to its
 * souls, `consolation` links it to what a failed breeding leaves. Such an id must be computed the
 * same way on both sides, or a row points at nothing.
 */
import type { PetAltarInforVORow } from "../../../src/config/pet/PetAltarInforVO";
import type { PetGrowInforVORow } from "../../../src/config/pet/PetGrowInforVO";
import type { PetInforVORow } from "../../../src/config/pet/PetInforVO";
import type { PetLatentInforVORow } from "../../../src/config/pet/PetLatentInforVO";
import type { PetSoulInforVORow } from "../../../src/config/pet/PetSoulInforVO";
import type { PetStarInforVORow } from "../../../src/config/pet/PetStarInforVO";
import { BASE, byLevel, costs, goods, numbers } from "../cells";
import type { GoodName } from "../goodIds";

interface Pet {
    id: number;
    /**
     * Hatching takes 20 of this good, and setting the pet free gives 5 back.
     */
    soul: GoodName;
    /** Chance of hatching; the last three kinds are mostly bred at the altars. The first pet is sure to hatch. */
    hatch: number;
    /** Growth of health, attack and the two defences with each level. */
    body: [health: number, attack: number, physical: number, magic: number];
    speed: number;
    rof: number;
    /** Names of its four souls. */
    souls: [health: string, attack: string, defence: string, own: string];
    /** The attribute that its own soul raises. */
    gift: number;
}

/**
 * Order matters here: skill ids follow the position, while soul and reward ids follow `id`. A kind
 * inserted in the middle would shift the skills of those after it, so new ones belong at the end.
 */
const PETS: Pet[] = [
    {
        id: 180,
        soul: "DRAGON_SOUL",
        hatch: 100,
        body: [110, 13, 22, 30],
        speed: 90,
        rof: 70,
        souls: ["龙心", "龙爪", "龙鳞", "龙须"],
        gift: 11,
    },
    {
        id: 181,
        soul: "TIGER_SOUL",
        hatch: 80,
        body: [130, 14, 28, 20],
        speed: 110,
        rof: 75,
        souls: ["虎胆", "虎牙", "虎皮", "虎纹"],
        gift: 10,
    },
    {
        id: 182,
        soul: "PHOENIX_SOUL",
        hatch: 80,
        body: [100, 15, 18, 26],
        speed: 115,
        rof: 75,
        souls: ["火种", "翎羽", "焰衣", "凤眼"],
        gift: 11,
    },
    {
        id: 183,
        soul: "TORTOISE_SOUL",
        hatch: 80,
        body: [200, 9, 45, 40],
        speed: 60,
        rof: 60,
        souls: ["龟寿", "蛇信", "龟甲", "静水"],
        gift: 12,
    },
    {
        id: 184,
        soul: "QILIN_SOUL",
        hatch: 30,
        body: [160, 15, 34, 34],
        speed: 105,
        rof: 75,
        souls: ["仁心", "玉角", "瑞甲", "祥云"],
        gift: 13,
    },
    {
        id: 185,
        soul: "BAIZE_SOUL",
        hatch: 30,
        body: [150, 14, 30, 38],
        speed: 85,
        rof: 70,
        souls: ["百晓", "雪角", "云裳", "灵目"],
        gift: 7,
    },
    {
        id: 186,
        soul: "QIONGQI_SOUL",
        hatch: 40,
        body: [140, 17, 26, 26],
        speed: 115,
        rof: 80,
        souls: ["恶胆", "利爪", "黑鬃", "凶光"],
        gift: 10,
    },
];

/** Id of the first kind's skill; the others follow in order. */
const FIRST_SKILL = 901;
const FIRST_PET = 180;
/**
 * Kinds with an altar reward. Both `pet` and `reward` test this list, so that each id in
 * `altar_reward` has its row.
 */
const BRED = [184, 185];
const ALTARS = 3;

/**
 * Ten ids for each pet, with slots 1 to 4 in use: pet 180 has souls 11 to 14, pet 186 has 71 to
 * 74.
 */
const soulId = (pet: number, slot: number): number => 10 * (pet - FIRST_PET + 1) + slot;
/**
 * Pet 184 at altar 2 gets `BASE.pet` + 42. The rewards for setting free share this base and start
 * at + 180, so the two groups stay apart as long as bred pets have ids below 198.
 */
const consolation = (pet: number, altar: number): number => BASE.pet + 10 * (pet - FIRST_PET) + altar;

/**
 * `att_list` is read by position: the four values of `body`, seven that are the same for all
 * kinds, then `speed` and `rof`, 13 in all. Pet 180 gets "110&13&22&30&3&1.5&1.5&5&5&0&0&90&70".
 */
export const pet: PetInforVORow[] = PETS.map(({ id, soul, hatch, body, speed, rof }, index) => ({
    id,
    skill_id: FIRST_SKILL + index,
    hatch_rate: hatch,
    att_list: [...body, 3, 1.5, 1.5, 5, 5, 0, 0, speed, rof].join("&"),
    soul_list: byLevel(4, slot => soulId(id, slot)).join("&"),
    grow_list: goods("GROW_FRUIT", 1, "GOLD", 5000),
    flair_list: goods("FLAIR_FRUIT", 1, "GOLD", 5000),
    latent_list: goods("LATENT_FRUIT", 1),
    talent_list: goods("TALENT_FRUIT", 1),
    hatch_list: goods(soul, 20, "GOLD", 10000),
    free_reward: BASE.pet + id,
    altar_reward: BRED.includes(id) ? byLevel(ALTARS, altar => consolation(id, altar)).join("&") : undefined,
}));

/** Some souls stay when a pet is set free, and when a breeding failed. */
export const reward = [
    ...PETS.map(({ id, soul }) => ({ id: BASE.pet + id, list: goods(soul, 5) })),
    ...PETS.filter(({ id }) => BRED.includes(id)).flatMap(({ id, soul }) =>
        byLevel(ALTARS, altar => ({ id: consolation(id, altar), list: goods(soul, 2 * altar, "BONE", altar) })),
    ),
];

/** Value of each soul level by attribute. */
const SOUL_STEP: Record<number, number> = { 3: 600, 4: 60, 5: 120, 7: 0.6, 10: 1, 11: 1, 12: 0.8, 13: 0.8 };

/**
 * The attributes 3, 4, 5 and `gift` line up with the four names in `souls`. Each `gift` needs an
 * entry in `SOUL_STEP`, otherwise its values become NaN. Rounding to one decimal removes binary
 * noise: 0.6 × 3 gives 1.7999999999999998 and is stored as 1.8.
 */
export const pet_soul: PetSoulInforVORow[] = PETS.flatMap(({ id, souls, gift }) =>
    [3, 4, 5, gift].map((att_id, index) => ({
        id: soulId(id, index + 1),
        name: souls[index],
        icon: att_id,
        att_id,
        att_list: numbers(10, level => Math.round(SOUL_STEP[att_id] * level * 10) / 10),
        level_list: numbers(10, level => 5 + 10 * (level - 1)),
        need_list: costs(10, level => goods("SOUL_JADE", 2 * level, "GOLD", 3000 * level)),
    })),
);

/** Chances and costs of the ten stars. */
export const pet_star: PetStarInforVORow[] = PETS.map(({ id }) => ({
    id,
    rate_list: "100&90&80&70&60&50&40&30&25&20",
    need_list: costs(10, star => goods("STAR_DUST", 5 * star, "GOLD", 5000 * star * star)),
}));

/** Growth in percent by quality; variants are a third better. */
export const pet_grow: PetGrowInforVORow[] = byLevel(6, step => {
    // Step 1 is quality 0 with "80&100" and "120&145", step 6 is quality 5 with "180&200" and
    // "220&245". Each normal range begins where the one below ends.
    const least = 60 + 20 * step;
    return { quality: step - 1, normal: `${least}&${least + 20}`, var: `${least + 40}&${least + 65}` };
});

const LATENT: [att: number, min: number, max: number, per: 0 | 1][] = [
    [3, 3, 15, 1],
    [4, 3, 15, 1],
    [5, 4, 20, 1],
    [6, 4, 20, 1],
    [7, 1, 5, 0],
    [10, 2, 8, 0],
    [11, 2, 8, 0],
    [12, 1, 6, 0],
    [13, 1, 6, 0],
];

/**
 * The id is the position in `LATENT`, so a new attribute goes at the end to leave the others' ids
 * alone.
 */
export const pet_latent: PetLatentInforVORow[] = LATENT.map(([att_id, min, max, per], index) => ({ id: index + 1, att_id, min, max, per }));

/**
 * Ids 1 to 3 are the altar numbers that `consolation` adds, so a fourth altar also needs a higher
 * `ALTARS`.
 */
export const pet_altar: PetAltarInforVORow[] = [
    { id: 1, name: "青石坛", need: "2&1", time: 4 * 60, rate: 15, var: 0, speed_price: 40 },
    { id: 2, name: "白玉坛", need: "3&2", time: 8 * 60, rate: 30, var: 10, open: 3, speed_price: 80 },
    { id: 3, name: "金顶坛", need: "5&3", time: 12 * 60, rate: 50, var: 25, open: 5, speed_price: 120 },
];
