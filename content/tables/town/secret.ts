import type { SecretInforVORow } from "../../../src/config/campaign/SecretInforVO";
import { BASE, goods } from "../cells";
import type { GoodName } from "../goodIds";
import { spotOf } from "../guide";
import { areaMap } from "../maps";

/** Kinds of stars, by what happens when one is touched. */
const GIFT = 1;
const RUNAWAY_BOXES = 2;
const LOCK = 3;
const COLOURS = 4;

type Star = Omit<SecretInforVORow, "func_arg" | "scene" | "parent"> & { gift: string };

/** Stars in the town: id, kind, the star that has to be found before, a house, and the offset from the middle of its roof. */
const TOWN: [id: number, kind: number, after: number, house: string, dx: number, dy: number][] = [
    [1, GIFT, 0, "btnTavern", -46, 100],
    [2, GIFT, 0, "btnMarket", -30, 38],
    [3, LOCK, 1, "btnFuben", -43, 66],
    [4, GIFT, 0, "btnFuben", 100, 30],
    [5, LOCK, 2, "btnMansion", 64, 86],
    [6, GIFT, 4, "btnWanted", 24, 40],
];

const town: Star[] = TOWN.map(([id, func_type, open_id, house, dx, dy]) => {
    const { x, y } = spotOf(house);
    return { id, func_type, open_id, delay: 8, posx: x + dx, posy: y + dy, gift: goods(1080 + id, 1, "INGOT", 10) };
});

type Find = [id: number, kind: number, good: GoodName, amount: number];

/** Two stars on the map of each area, at its hidden places. */
const WORLD: Find[] = [
    [191, GIFT, "JAR", 10],
    [192, GIFT, "TRAIN_ORDER", 10],
    [291, COLOURS, "MANUSCRIPT", 5],
    [292, GIFT, "MAP_NORTH", 1],
    [391, GIFT, "BIG_JAR", 5],
    [392, RUNAWAY_BOXES, "GEM_BAG", 1],
    [491, LOCK, "DARK_IRON", 15],
    [492, COLOURS, "QI_PILL", 15],
    [591, GIFT, "FORGE_STONE", 5],
    [592, RUNAWAY_BOXES, "SOCKET_JADE", 3],
    [691, GIFT, "OLD_JAR", 1],
    [692, LOCK, "PEARL", 10],
    [791, GIFT, "HERO_SOUL", 20],
    [792, LOCK, "QUALITY_STONE", 5],
    [891, GIFT, "MAP_MIDDLE", 1],
    [892, COLOURS, "GEM_BAG", 2],
    [991, GIFT, "OFFICE_SEAL", 10],
    [992, RUNAWAY_BOXES, "LEVEL_STONE", 2],
    [1091, GIFT, "OLD_JAR", 2],
    [1092, LOCK, "INSIGHT_STONE", 2],
    [1191, GIFT, "WIND_CRYSTAL", 15],
    [1192, COLOURS, "INSCRIPTION", 15],
    [1291, GIFT, "GEM_CASE", 1],
    [1292, RUNAWAY_BOXES, "SKY_WHET", 3],
    [1391, GIFT, "OLD_JAR", 4],
    [1392, LOCK, "GREAT_JAR", 1],
];

const world: Star[] = WORLD.map(([id, func_type, good, amount]) => {
    const area = Math.floor(id / 100);
    const [posx, posy] = areaMap(area).hidden[(id % 100) - 91];
    return { id, func_type, scene_arg: area, delay: 10, posx, posy, gift: goods("INGOT", func_type === GIFT ? 10 : 20, good, amount) };
});

/** The realm's stars appear one after the other; none is where its maps have a town. */
const REALM: [id: number, x: number, y: number, good: GoodName, amount: number][] = [
    [1491, 60, 180, "OLD_JAR", 5],
    [1492, 480, 330, "GEM_CASE", 1],
    [1493, 900, 180, "TOKENS_1", 2],
    [1494, 480, 140, "GREAT_JAR", 1],
    [1495, 900, 430, "TOKENS_2", 3],
];

const realm: Star[] = REALM.map(([id, posx, posy, good, amount], index) => ({
    id,
    func_type: GIFT,
    open_id: index && id - 1,
    delay: 10,
    posx,
    posy,
    gift: goods("INGOT", 30, good, amount),
}));

/** A star shown on a view; its note is the dialogue with the id of its reward. */
const shown = (stars: Star[], scene: string, parent: string, more: Partial<SecretInforVORow>) =>
    stars.map(star => ({ ...star, ...more, scene, parent, dialog: BASE.secret + star.id, func_arg: String(BASE.secret + star.id) }));

const stars = [
    ...shown(town, "home", "HomeUI", { child: "groupExtra" }),
    ...shown(world, "world", "WorldUI", { scale: 1 }),
    ...shown(realm, "realm", "RealmWorldUI", { scale: 1 }),
];

export const secret: SecretInforVORow[] = stars.map(({ gift: _, ...row }) => row);
export const reward = stars.map(({ id, gift }) => ({ id: BASE.secret + id, list: gift }));
