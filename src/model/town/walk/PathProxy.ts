/*
 * Turns two tables, points and the streets between them, into a graph and works out the route with
 * the fewest streets between each pair of end points. This happens once, in the constructor; later
 * lookups only search the stored list. Routes hold point indices until `randPaths` turns one into
 * coordinates.
 */
import type { PointData } from "pixi.js";
import { ArrayUtils } from "../../../core/utils/ArrayUtils";
import { RandCircle } from "../../../core/utils/RandCircle";
import { single } from "../../../engine/single";
import { PathData } from "./PathData";

/**
 * A row's position is the point's index, used by `STREETS`, `SQUARE` and `_headList`, so new
 * points belong at the end.
 */
const POINTS = [
    [170, 502],
    [396, 394],
    [452, 428],
    [556, 439],
    [317, 291],
    [419, 254],
    [524, 335],
    [462, 288],
    [569, 270],
    [470, 225],
    [859, 436],
    [648, 285],
    [640, 218],
    [724, 370],
    [798, 374],
    [855, 291],
    [953, 349],
    [967, 448],
    [1139, 432],
    [1067, 349],
    [729, 233],
    [789, 193],
    [710, 156],
    [492, 171],
    [600, 148],
];
/** Index of the square, where walkers take random offsets. */
const SQUARE = 11;
const SQUARE_RADIUS = 33;

const STREETS =
    "0-1 1-2 1-4 1-6 2-3 4-5 6-7 6-8 6-11 6-13 8-9 9-23 10-17 11-12 11-13 11-20 13-14 13-15 15-16 15-20 16-17 16-19 17-18 20-21 20-22 22-24";
/**
 * Must exceed the longest possible route, which with 25 points has at most 24 streets.
 */
const NO_WAY = 99;

/** The street graph of the home town, and shortest paths for its walkers. */
export class PathProxy {
    static get instance(): PathProxy {
        return single(PathProxy);
    }

    readonly num_dot = POINTS.length;
    private readonly _points = POINTS.map(([x, y]) => ({ x, y }));
    /**
     * Fields are set up in order, so this one has to stay below `_points`.
     */
    private readonly square = new RandCircle(this._points[SQUARE], SQUARE_RADIUS);
    /** Points at which paths start and end. */
    private readonly _headList = [0, 3, 5, 7, 10, 12, 14, 18, 19, 21, 23, 24];
    private _paths: PathData[] = [];

    constructor() {
        this.countPaths();
    }

    /** Finds the shortest paths between all points; of equal ones the first found is kept. */
    countPaths(): void {
        const points = ArrayUtils.createNumArr(this.num_dot);
        const cost = points.map(() => points.map(() => NO_WAY));
        const link = (a: number, b: number) => {
            cost[a][b] = 1;
            cost[b][a] = 1;
        };
        for (const point of points) link(point, point);
        for (const street of STREETS.split(" ")) {
            const [a, b] = ArrayUtils.stringToNumArr(street, "-");
            link(a, b);
        }
        const ways = points.map(i => points.map(j => new PathData(i, j, cost[i][j] < NO_WAY ? [i, j] : [])));
        // The middle point `k` must be the outermost loop, as each round builds on routes
        // completed over the earlier middle points.
        for (const k of points) {
            for (const i of points) {
                for (const j of points) {
                    const sum = cost[i][k] + cost[k][j];
                    if (cost[i][k] >= NO_WAY || cost[k][j] >= NO_WAY || sum >= cost[i][j]) continue;
                    cost[i][j] = sum;
                    // Both halves contain `k`, so the second drops it: from 0 to 2 over 1, [0, 1]
                    // and [1, 2] become [0, 1, 2] at cost 2.
                    ways[i][j].paths = [...ways[i][k].paths, ...ways[k][j].paths.slice(1)];
                }
            }
        }
        const isHead = (point: number) => this._headList.includes(point);
        this._paths = ways.flat().filter(({ start, end }) => isHead(start) && isHead(end));
    }

    /**
     * Null unless both points are in `_headList`, as `countPaths` drops the other routes.
     */
    findPathData(start: number, end: number): PathData | null {
        return this._paths.find(path => path.start === start && path.end === end) ?? null;
    }

    /** A random path between two end points. */
    get randPaths(): PointData[] {
        const heads = [...this._headList];
        const start = ArrayUtils.randomOne(heads, true);
        const { paths } = this.findPathData(start, ArrayUtils.randomOne(heads))!;
        // Points are copied, so changing a returned one cannot move the graph.
        return paths.map(point => (point === SQUARE ? this.square.randPoint : { ...this._points[point] }));
    }
}
