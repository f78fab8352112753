import type { CollectInforVORow } from "../../../src/config/progress/CollectInforVO";
import type { LordEnergyInforVORow } from "../../../src/config/progress/LordEnergyInforVO";
import type { OnlineInforVORow } from "../../../src/config/progress/OnlineInforVO";
import { BASE, byLevel, goods, rewarded } from "../cells";

/** The maximum of energy: ten more every ten levels, up to 200. */
export const lord_energy: LordEnergyInforVORow[] = byLevel(13, step => ({
    level: step === 1 ? 1 : 10 * (step - 1),
    energy: 70 + 10 * step,
}));

/** Gifts for staying online: minutes since the previous one. After the first hour they are energy, so that players can go on. */
const [online, onlineGifts] = rewarded<OnlineInforVORow>(BASE.online, [
    { id: 1, time: 3, gift: goods("GOLD", 2000, "JAR", 3) },
    { id: 2, time: 7, gift: goods("BUN", 1, "JAR", 5) },
    { id: 3, time: 10, gift: goods("TRAIN_ORDER", 10, "GOLD", 5000) },
    { id: 4, time: 15, gift: goods("INGOT", 10, "BIG_JAR", 1) },
    { id: 5, time: 20, gift: goods("PACK_SUPPLY", 1, "GOLD", 8000) },
    { id: 6, time: 15, gift: goods("SOUP", 2, "GIFT_BASKET", 1) },
    { id: 7, time: 15, gift: goods("SOUP", 2, "TRAIN_ORDER", 20) },
    { id: 8, time: 15, gift: goods("SOUP", 2, "TOKENS_0", 1, "INGOT", 20) },
]);

/** Gifts for collecting heroes of a main attribute. */
const [collect, collectGifts] = rewarded<CollectInforVORow>(
    BASE.collect,
    [0, 1, 2].flatMap(main =>
        [3, 6, 9, 12].map((amount, index) => ({
            id: 10 * main + index + 1,
            main,
            amount,
            gift: goods("INGOT", 50 * (index + 1), (["TOKENS_0", "TOKENS_1", "TOKENS_1", "TOKENS_2"] as const)[index], index === 3 ? 2 : 1),
        })),
    ),
);

export { collect, online };
export const reward = [...onlineGifts, ...collectGifts];
