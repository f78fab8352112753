import type { PointData } from "pixi.js";
import { ConfigGame } from "../../config/ConfigGame";
import { Layers } from "../../core/Layers";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Box } from "../../engine/Box";
import { Ink } from "../../engine/inks";
import { Label } from "../../engine/Label";
import { HeroSkinMC } from "../../home/hero/HeroSkinMC";
import type { UnionMemberData } from "../../model/union/UnionMemberData";
import { UnionProxy } from "../../model/union/UnionProxy";
import { TimeProxy } from "../../net/clock/TimeProxy";

/** Members seen within these hours are shown; the leader and his deputies always are. */
const HOURS = 8;
const HOUR = 3_600_000;

type Spot = UnionProxy["standArr"][number];
const TRIES = 8;

/** The random point, of several, that is farthest from the others, so that figures and names do not overlap. */
function freest(spot: Spot, taken: readonly PointData[]): PointData {
    const room = ({ x, y }: PointData): number => Math.min(...taken.map(other => Math.hypot(x - other.x, 2 * (y - other.y))));
    const points = Array.from({ length: TRIES }, () => ({ x: MathUtils.randRectX(spot), y: MathUtils.randRectY(spot) }));
    return points.reduce((best, point) => (room(point) > room(best) ? point : best));
}

/** Shows the members in the guild scene, each on a spot of his own as long as there are enough. */
export function showMembers(members: readonly UnionMemberData[], figures: Box, names: Box): void {
    const now = TimeProxy.instance.cur.stamp;
    let spots: Spot[] = [];
    const taken: PointData[] = [];
    for (const member of members) {
        if (!member.extra || (member.isNormal && (now - member.time) / HOUR >= HOURS)) continue;
        const skin = ConfigGame.instance.getInfo(Number(member.extra[0]), "skin");
        if (!skin) continue;
        if (!spots.length) spots = [...UnionProxy.instance.standArr];
        const spot = ArrayUtils.randomOne(spots, true);
        const figure = new HeroSkinMC();
        figure.show(skin);
        const { x, y } = freest(spot, taken);
        taken.push({ x, y });
        Layers.stand(figure, x, y);
        figures.addChild(figure);

        const name = new Label(member.nickname, {
            ...{ size: 10, outline: "#000000", edge: 2 },
            colour: member.isNormal ? Ink.plain : Ink.accent,
        });
        name.pivot.set(name.textWidth / 2, 16);
        Layers.stand(name, x, y - skin.height);
        names.addChild(name);
    }
    figures.sortableChildren = true;
    MethodUtils.sortYIndex(figures);
}
