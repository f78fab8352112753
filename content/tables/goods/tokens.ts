/*
 * Derives a token for each hero in HERO_LIST, naming the areas whose missions list him as a
 * source, ahead of three fixed ones.
 */
import type { GoodInforVORow } from "../../../src/config/goods/GoodInforVO";
import type { Tables } from "../../../src/config/Tables";
import { token } from "../goodIds";
import { HERO_LIST } from "../heroList";
import { HIRE_TOKENS } from "../heroRows";

/**
 * Eager, because the rows below need the areas while this module loads.
 */
const CAMPAIGN = Object.values(import.meta.glob<Pick<Tables, "area" | "mission">>("../campaign/area*.ts", { eager: true }));

/** Where he may be caught in a mission. */
const caughtIn = (hero: number): string[] =>
    CAMPAIGN.filter(({ mission }) => mission.some(({ hero_list }) => hero_list?.startsWith(`${hero}&`))).map(
        ({ area }) => `${area[0].name}抓将`,
    );

/**
 * Rarity 0, 1 or 2 gives quality 3, 4 or 5.
 */
export const good: GoodInforVORow[] = HERO_LIST.map(({ id, name, rare }) => ({
    id: token(id),
    name: `${name}信物`,
    quality: rare + 3,
    label: 4,
    gain: [...caughtIn(id), "点将台", "镜像台", "算卦"].join("、"),
    des: `攒够${HIRE_TOKENS[rare]}个请${name}来，来了以后升星用。`,
}));
