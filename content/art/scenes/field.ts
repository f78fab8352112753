import type { Picture } from "../interface/picture";
import { ellipse, gradient, group, line, numbers, path, rect } from "../svg";
import { earth, hills, meadow, sky } from "./kit/land";
import { MOODS, type Mood, type MoodName } from "./kit/moods";
import { CONTOUR, d, edged, inDepth, put, stand, type Thing, times } from "./kit/pen";
import { bush, tree } from "./kit/plants";
import { rock } from "./kit/things";

/** A battlefield: people fight between y 100 and 420; above lies the horizon, below the bar of heroes. */
export interface Field {
    mood: MoodName;
    seed: number;
    w?: number;
    /** Behind the horizon, in place of sky and mountains. */
    behind?: (mood: Mood) => string;
    /** In place of grass and trodden earth. */
    ground?: (mood: Mood) => string;
    /** What stands at the far edge, by its own foot line. */
    far?: (mood: Mood) => Thing[];
    /** What lies at the near edge and may be hidden by the bar. */
    near?: (mood: Mood) => Thing[];
    /** Light and weather over everything. */
    over?: (mood: Mood) => string;
}

export const WIDE = 1920;
const H = 540;
const HORIZON = 84;

/** Things side by side along the field, slightly displaced at random. */
export const row = (count: number, y: number, seed: number, each: (i: number) => string, scale = 1, w = WIDE): Thing[] => {
    const random = numbers(seed);
    return times(count, i =>
        stand(((i + 0.5 + (random() - 0.5) * 0.5) * w) / count, y + random() * 7, each(i), scale * (0.9 + random() * 0.2)),
    );
};

export const wood = (mood: Mood, seed: number, count = 58, scale = 0.6, w = WIDE): Thing[] =>
    row(count, 88, seed, i => tree(mood.trees[i % mood.trees.length], mood, i), scale, w);

/** The way between the camps is broad and unsteady, and each field has its own. */
function trodden(seed: number, w: number): Point[] {
    const random = numbers(seed);
    const edge = (y: number, sway: number) =>
        times(w / 240 + 2, i => [-60 + i * 250, y + (i % 2 ? 1 : -1) * sway * (0.4 + random())] as Point);
    return [...edge(160, 11), ...edge(398, 10).reverse()];
}

type Point = [x: number, y: number];
type Island = [x: number, y: number, w: number, h: number];

/** Islands of grass that the armies leave standing. */
function islands(seed: number, w: number): Island[] {
    const random = numbers(seed + 5);
    return times(
        w / 300,
        i => [430 + i * 268 + random() * 90, (i % 2 ? 222 : 312) + random() * 26, 56 + random() * 62, 12 + random() * 8] as Island,
    );
}

/** What earlier battles left in the earth. */
const arrow = (): string =>
    ellipse(3, 1, 9, 2.4, "#20140a", { opacity: 0.28 }) +
    line("M0 0L-11 -26", CONTOUR, 4) +
    line("M0 0L-11 -26", "#c89458", 1.8) +
    path("M-9 -21L-16 -27L-13 -33L-10 -28L-6 -31L-6 -24Z", "#fff3dc", edged(1.4));

const litter = (seed: number, w: number): string => {
    const random = numbers(seed + 9);
    return times(w / 130, i => {
        const [x, y] = [400 + random() * (w - 460), 172 + random() * 210];
        return i % 3
            ? put(x, y, arrow(), 0.62, random() > 0.5) + (i % 2 ? put(x + 16, y + 5, arrow(), 0.56) : "")
            : put(
                  x,
                  y,
                  ellipse(0, 0, 26 + random() * 22, 4 + random() * 3, "#ffffff", { opacity: 0.16 }) +
                      ellipse(0, -1.4, 22, 3.4, "#5a3a1c", { opacity: 0.16 }),
              );
    }).join("");
};

const island = (mood: Mood, [x, y, w, h]: Island, seed: number): string => {
    const random = numbers(seed);
    const points = times(14, i => {
        const angle = (i / 14) * 2 * Math.PI;
        const reach = 0.86 + random() * 0.28;
        return d`${x + Math.cos(angle) * w * reach} ${y + Math.sin(angle) * h * reach}`;
    });
    const shape = `M${points.join("L")}Z`;
    return (
        path(shape, mood.road[2], {
            opacity: 0.5,
            transform: "translate(0 3)",
            stroke: mood.road[2],
            "stroke-width": 5,
            "stroke-linejoin": "round",
        }) +
        path(shape, gradient([mood.ground[0], mood.ground[1]]), { stroke: mood.ground[1], "stroke-width": 5, "stroke-linejoin": "round" }) +
        times(w / 6, i => put(x + (random() - 0.5) * w * 1.7, y + (random() - 0.4) * h * 1.3, grass(mood, i), 0.55 + random() * 0.3)).join(
            "",
        )
    );
};

const grass = (mood: Mood, i: number): string =>
    path("M-6 0Q-7 -6 -10 -8Q-4 -7 -3 -2Q-2 -10 0 -13Q2 -9 3 -2Q5 -7 10 -8Q7 -5 6 0Z", mood.leaf[i % 2 ? 1 : 2], { opacity: 0.9 }) +
    (mood.flowers.length && i % 4 === 0 ? `<circle cx="0" cy="-12" r="3" fill="${mood.flowers[(i / 4) % mood.flowers.length]}"/>` : "");

/** Grass with the broad way of armies from one camp to the other. */
export const openGround = (mood: Mood, seed: number, w = WIDE): string =>
    meadow(mood, { w, y: HORIZON, h: H - HORIZON, seed, lush: 4, bare: (_, y) => y > 160 && y < 396 }) +
    earth(mood, { outline: trodden(seed, w), seed }) +
    islands(seed, w)
        .map((one, i) => island(mood, one, seed + i))
        .join("") +
    litter(seed, w);

const brink = (mood: Mood, seed: number, w: number): Thing[] => {
    const random = numbers(seed + 3);
    return times(w / 62, i => {
        const y = 440 + random() * 84;
        const kind = [bush(mood.leaf), rock(mood.rock, i), bush(mood.bloom), rock(mood.rock, i + 1), bush(mood.leaf, mood.flowers[0])][
            Math.floor(random() * 5)
        ];
        return stand(((i + random()) * w) / (w / 62), y, kind, 0.62 + (y - 440) / 160 + random() * 0.2);
    });
};

export const field = ({ mood: name, seed, w = WIDE, behind, ground, far, near, over }: Field): Picture => ({
    w,
    h: H,
    scale: 1.5,
    draw: () => {
        const mood: Mood = MOODS[name];
        return (
            (behind?.(mood) ??
                sky(mood, { w, h: HORIZON + 20, base: 78, seed, sun: 0.62, peaks: 0.95 }) + hills(w, 84, 12, mood.hill, seed + 4, 130)) +
            (ground?.(mood) ?? openGround(mood, seed, w)) +
            inDepth([...(far?.(mood) ?? wood(mood, seed)), ...(near?.(mood) ?? brink(mood, seed, w))]) +
            rect(0, 420, w, 120, 0, gradient(["#0a1408/0", "#0a1408/.34"])) +
            (over?.(mood) ?? "")
        );
    },
});

/** Flakes, petals or sparks all over the field. */
export const drifting = (count: number, seed: number, each: (random: () => number) => string, w = WIDE, h = H): string => {
    const random = numbers(seed);
    return times(count, () => group(each(random), d`translate(${random() * w} ${random() * h}) rotate(${random() * 360})`)).join("");
};
