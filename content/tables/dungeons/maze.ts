import type { DxcInforVORow } from "../../../src/config/campaign/DxcInforVO";
import type { RewardInforVORow } from "../../../src/config/goods/RewardInforVO";
import { BASE, byLevel, goods } from "../cells";
import { mazeLevel, round } from "../curves";
import { enemy } from "../enemies";
import { roleNamed } from "../people";

const LAYERS = 30;
const COLUMNS = 16;
const CELLS = 96;
const START = 40;

/** Generals who lost their way down here. */
const LOST = ["华雄", "颜良", "文丑", "纪灵", "张宝", "张梁", "李傕", "庞德", "沙摩柯", "兀突骨", "孙坚", "邢道荣"];
const ENEMIES = 7;
const CHESTS = 5;

const steps = (a: number, b: number): number =>
    Math.abs((a % COLUMNS) - (b % COLUMNS)) + Math.abs(Math.floor(a / COLUMNS) - Math.floor(b / COLUMNS));
const areNeighbours = (a: number, b: number): boolean => steps(a, b) < 2;

/** The first layer has only what is so near to the start: one day's steps clear it. */
const FIRST_WALK = 5;

/** Cells for enemies and chests. None are neighbours, so that each can be reached; every layer has other ones. */
function places(layer: number): number[] {
    const taken = [START];
    for (let step = 1; taken.length <= ENEMIES + CHESTS; step++) {
        const cell = (step * 37 + layer * 29 + Math.floor(step / CELLS)) % CELLS;
        if (!taken.some(other => areNeighbours(cell, other))) taken.push(cell);
    }
    return taken.slice(1);
}

/** The enemies alternate from layer to layer; each is as strong as a hero of its level. */
function layout(layer: number): Pick<DxcInforVORow, "att_boss" | "layout_list"> {
    const all = places(layer).map((cell, index) => ({
        cell,
        role: index < ENEMIES ? roleNamed(LOST[(layer + index + 1) % LOST.length]) : 0,
    }));
    const found = layer > 1 ? all : all.filter(({ cell }) => steps(START, cell) <= FIRST_WALK);
    const lost = found.flatMap(({ role }) => role || []);
    const cells = found.map(({ cell, role }) => (role ? `${cell}&1&${role}` : `${cell}&2&${BASE.mazeChest + Math.min(layer, LAYERS)}`));
    return {
        att_boss: lost.map(role => enemy(role, mazeLevel(layer), { kind: "captain", health: 2 })).join(";"),
        layout_list: cells.join(";"),
    };
}

export const fuben_dxc: DxcInforVORow[] = [
    ...byLevel(LAYERS, layer => ({ id: layer, open: 1, ...layout(layer), reward: BASE.maze + layer })),
    { id: LAYERS + 1, open: 0, ...layout(LAYERS + 1), reward: BASE.maze + LAYERS },
];

const CHEST_GEMS = ["GEM_BAG", "GEM_CASE"] as const;
const LAYER_GEMS = ["GEM_CASE", "GEM_TREASURE"] as const;

/** Gems and the jade that opens their sockets; from layer 16 on the better boxes. */
export const reward: RewardInforVORow[] = byLevel(LAYERS, layer => {
    const deep = layer > LAYERS / 2 ? 1 : 0;
    const gold = round(150 * mazeLevel(layer));
    return [
        { id: BASE.maze + layer, list: goods("SOCKET_JADE", 2 + Math.floor(layer / 8), LAYER_GEMS[deep], 1, "INGOT", 20) },
        { id: BASE.mazeChest + layer, list: layer % 3 ? goods(CHEST_GEMS[deep], 1) : goods("GOLD", gold, "SOCKET_JADE", 1) },
    ];
}).flat();
