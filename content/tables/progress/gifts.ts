import type { CollectInforVORow } from "../../../src/config/progress/CollectInforVO";
import type { LordEnergyInforVORow } from "../../../src/config/progress/LordEnergyInforVO";
import type { OnlineInforVORow } from "../../../src/config/progress/OnlineInforVO";
import { BASE, byLevel, goods, rewarded } from "../cells";

/** Ten more every ten levels, up to 200. */
export const lord_energy: LordEnergyInforVORow[] = byLevel(13, step => ({
    level: step === 1 ? 1 : 10 * (step - 1),
    energy: 70 + 10 * step,
}));

/** For whoever stays: minutes since the gift before. */
const [online, onlineGifts] = rewarded<OnlineInforVORow>(BASE.online, [
    { id: 1, time: 3, gift: goods("gold", 2000, "jar", 3) },
    { id: 2, time: 7, gift: goods("bun", 1, "jar", 5) },
    { id: 3, time: 10, gift: goods("trainOrder", 10, "gold", 5000) },
    { id: 4, time: 15, gift: goods("premium", 10, "bigJar", 1) },
    { id: 5, time: 20, gift: goods("packSupply", 1, "gold", 8000) },
    { id: 6, time: 25, gift: goods("bun", 1, "giftBasket", 1) },
    { id: 7, time: 30, gift: goods("premium", 15, "bigJar", 3) },
    { id: 8, time: 30, gift: goods("soup", 1, "purse", 3) },
]);

/** Heroes of one main attribute in the handbook. */
const [collect, collectGifts] = rewarded<CollectInforVORow>(
    BASE.collect,
    [0, 1, 2].flatMap(main =>
        [3, 6, 9, 12].map((amount, index) => ({
            id: 10 * main + index + 1,
            main,
            amount,
            gift: goods("premium", 50 * (index + 1), ["tokens0", "tokens1", "tokens1", "tokens2"][index] as "tokens0", index === 3 ? 2 : 1),
        })),
    ),
);

export { collect, online };
export const reward = [...onlineGifts, ...collectGifts];
