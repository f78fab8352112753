import type { GoodInforVORow } from "../../../src/config/goods/GoodInforVO";
import { token } from "../goodIds";
import { HERO_LIST } from "../heroList";
import { HIRE_TOKENS } from "../heroRows";

/** Where somebody may be caught in a mission. */
const CAUGHT: Record<number, string> = {
    401: "涿县",
    410: "涿县",
    616: "广宗",
    408: "洛阳",
    404: "洛阳",
    605: "徐州",
    402: "徐州",
    405: "官渡",
    409: "新野",
    412: "赤壁",
    504: "赤壁",
    505: "江东",
    406: "潼关",
    511: "东川",
    411: "南中",
    407: "南中",
    512: "幽都",
};

export const good: GoodInforVORow[] = HERO_LIST.map(({ id, name, rare }) => ({
    id: token(id),
    name: `${name}信物`,
    quality: rare + 3,
    label: 4,
    gain: `${CAUGHT[id] ? `${CAUGHT[id]}能抓、` : ""}点将台、镜像台、算卦`,
    des: `攒够${HIRE_TOKENS[rare]}个请${name}来，来了以后升星用。`,
}));
