/*
 * Draws the signs of the interface as SVG text: hopping titles, pointers, frames, locks, chests
 * and map tiles. Small arts take a time share from 0 to 1 and return markup, helpers such as
 * nodding and icon wrap or make such arts, and the table at the end sets them into looping or
 * single clips by key. Looping arts like flag, sea and ship use sines that complete whole turns,
 * so their last frame meets their first. The table is filled while the module loads, so the
 * constants it uses have to be defined above it.
 */
import { curve } from "../../figures/draw/ribbon";
import { group, path, place } from "../../figures/draw/svg";
import type { Look } from "../../figures/look";
import { letters } from "../../letters";
import { sign } from "../../signs";
import { gradient } from "../../svg";
import { spiral } from "../draw/creatures";
import { cut, drifting, gusts, seal, splash, thrown } from "../draw/elements";
import { burst, cel, fill, glow, oval, rays, ring, sparks, twinkle } from "../draw/flashes";
import { badge, constant, crossed, plusArrow, pointer } from "../draw/marks";
import { spirit } from "../draw/spirits";
import { brushed, coin, feather, skull } from "../draw/things";
import { BLOOD, DUST, FIRE, GOLD, ICE, LEAF, SHADOW, STEEL, STONE, TIMBER, type Tone, WATER, WIND } from "../draw/tones";
import {
    type Art,
    at,
    during,
    type EffectClip,
    type Effects,
    effect,
    held,
    loop,
    once,
    out,
    over,
    type Point,
    together,
    veil,
} from "../effect";

/** A title whose letters hop one after the other; the window behind it has the rays. */
const title = (text: string, tone: Tone = GOLD): EffectClip => {
    // Spreading splits by code point, so a character stored as a surrogate pair stays whole.
    // Inside this function the name hides the imported letters, which flag uses to get a glyph's
    // outline.
    const letters = [...text];
    // Each letter goes to loop as an art of its own, followed by one art for four twinkles. Those
    // stand at x -115, -25, 65 and 155 whatever the length of the text, and the remainder by 1
    // wraps their shifted times back into the range.
    return held(
        3,
        loop(
            36,
            ...letters.map((letter, i): Art => {
                // Made once per letter, outside the frame function, and then reused. With come 0,
                // go 1 and a fixed time of 0.5 below, the brushed letter stands still in itself
                // and just hops.
                const drawn = brushed(letter, 66, tone, { come: 0, go: 1 });
                // Centres the row on 0 with 68 between letters: four letters stand at -102, -34,
                // 34 and 102, three at -68, 0 and 68.
                const x = (i - (letters.length - 1) / 2) * 68;
                // Math.max keeps the upward half of the sine, so a letter rises by up to 9 and
                // then rests. Each letter follows its neighbour by 0.13 / 1.6, about 0.08 of the
                // loop, and from 0.75 on the whole row is still. With up to four letters the row
                // also starts at rest.
                return time =>
                    group(place(x, -9 * Math.max(0, Math.sin((time * 1.6 - i * 0.13) * Math.PI * 2)) * (time < 0.75 ? 1 : 0)), drawn(0.5));
            }),
            time => [0, 1, 2, 3].map(i => at((i - 1.5) * 90 + 20, i % 2 ? -34 : 26, twinkle(30, GOLD))((time + i * 0.26) % 1)).join(""),
        ),
    );
};

/**
 * Lifts the art by up to far and sets it down once per loop: for 5 the offset is 0, about -3.5 at
 * time 0.25, -5 at 0.5 and 0 again at 1. The wrapped art still receives the time, so it can move
 * by itself as well.
 */
const nodding =
    (art: Art, far = 5): Art =>
    time =>
        group(place(0, -far * Math.abs(Math.sin(time * Math.PI))), art(time));
/**
 * Half the size is taken off both coordinates to centre the sign on the origin: a size of 42
 * starts at -21, -21. The sign is fetched when a frame is drawn, not when the table is built.
 */
const icon =
    (name: string, size: number): Art =>
    () =>
        sign(name, -size / 2, -size / 2, size);

/** Corner marks that pulsate round a selected cell of 80. */
const chosen: Art = time => {
    // Half of 80 is 40, so the resting 42 leaves a gap of 2 round the cell; the pulse runs between
    // 39.5 and 44.5.
    const r = 42 + 2.5 * Math.sin(time * Math.PI * 2);
    // Describes the top left corner alone and rotates it by quarter turns about the origin, so the
    // cell must be centred there. The same path is stroked twice, 9 wide in brown and then 5 wide
    // in yellow, which leaves a rim of 2 on both sides.
    return [0, 90, 180, 270]
        .map(
            turn =>
                `<g transform="rotate(${turn})"><path d="${path`M${-r} ${-r + 22}V${-r + 8}Q${-r} ${-r} ${-r + 8} ${-r}H${-r + 22}`}" fill="none" stroke="#7a3a10" stroke-width="9" stroke-linecap="round"/><path d="${path`M${-r} ${-r + 22}V${-r + 8}Q${-r} ${-r} ${-r + 8} ${-r}H${-r + 22}`}" fill="none" stroke="#ffd84a" stroke-width="5" stroke-linecap="round"/></g>`,
        )
        .join("");
};

/** Light that runs round a frame and bursts. */
const upgraded = (w: number, h: number): EffectClip =>
    once(
        24,
        during(0, 16, time => {
            // Eases the frame outwards from its own size towards 1.16 times that.
            const grow = 1 + 0.16 * out(time);
            // The growth goes into the coordinates instead of a scale transform, so the strokes
            // keep their width while the frame widens.
            const d = path`M${(-w / 2) * grow} ${(-h / 2) * grow}H${(w / 2) * grow}V${(h / 2) * grow}H${(-w / 2) * grow}Z`;
            // The filling fades twice, through its own opacity and through the veil around it, so
            // it is gone sooner than the outline: at time 0.5 its own opacity is 0.25 and the veil
            // is at 0.5. The white line comes second to lie on top of the broad one.
            return veil(
                1 - time,
                `<path d="${d}" fill="${GOLD.light}" fill-opacity="${Math.round((1 - time) * 50) / 100}" stroke="${GOLD.deep}" stroke-width="9" stroke-linejoin="round"/><path d="${d}" fill="none" stroke="#fff" stroke-width="4" stroke-linejoin="round"/>`,
            );
        }),
        during(0, 20, sparks(12, w * 1.5, GOLD, { flat: h / w })),
        during(4, 24, drifting(8, w, h * 0.7, 4, twinkle(30, GOLD), { rise: h * 0.4 })),
    );

/**
 * The origin is the foot of the pole, so the flag stands on the point where it is placed.
 */
const flag: Art = time => {
    // The factor x / 34 ties the cloth to the pole: the swing is 0 at x 0 and reaches 3.4 at the
    // free edge. Subtracting the time sends the wave outwards, one full turn per loop.
    const wave = (x: number): number => 3.4 * Math.sin(x * 0.12 - time * Math.PI * 2) * (x / 34);
    // The 2 added to x starts the cloth at the right edge of the pole.
    const top = [0, 11, 22, 34].map((x): Point => [x + 2, -62 + wave(x)]);
    // Runs from right to left, so that joining it to the top edge goes round the cloth without
    // crossing. Both edges share one wave, which keeps the cloth 26 high everywhere.
    const bottom = [34, 22, 11, 0].map((x): Point => [x + 2, -36 + wave(x)]);
    // The pole comes first so that the cloth and the knob cover it. The character is placed at a
    // fixed spot and does not follow the wave.
    return (
        cel("M-3 0V-68H2V0Z", TIMBER.body, TIMBER.ink, 2) +
        cel(`M${curve([...top, ...bottom])}Z`, "#e8402c", "#4a1014", 2.4) +
        `<path d="${letters("胜", 19, -42, { size: 20 })}" fill="#ffe98a"/>` +
        cel(oval(4, 4, -0.5, -70), GOLD.body, GOLD.ink, 2)
    );
};

/**
 * Lays a dark shape over a light disc. Its edge runs down the right side, back up to the centre
 * round a half circle on the left, then to the top round one on the right, so the lower lobe is
 * dark and the upper one light. The dots come last in the opposite colours; for a radius of 24
 * they measure 3.6 and sit 12 above and below the centre.
 */
const taiji = (r: number): string =>
    cel(oval(r), "#f6f2ea", "#2a1820", 3) +
    fill(path`M0 ${-r}A${r} ${r} 0 0 1 0 ${r}A${r / 2} ${r / 2} 0 0 1 0 0A${r / 2} ${r / 2} 0 0 0 0 ${-r}Z`, "#2a1820") +
    fill(oval(r * 0.15, r * 0.15, 0, -r / 2), "#2a1820") +
    fill(oval(r * 0.15, r * 0.15, 0, r / 2), "#f6f2ea");

/**
 * Three wave lines slide sideways a third of a cycle apart, so they do not reverse together.
 */
const ripples: Art = time =>
    [0, 1, 2]
        .map(i => {
            // Rows at -20, 2 and 24.
            const y = i * 22 - 20;
            // Swings 26 to either side and is back at its start when the loop ends.
            const x = 26 * Math.sin((time + i / 3) * Math.PI * 2);
            // Each t mirrors the curve before it, so the line goes up, down and up over a length
            // of 90. Lower rows begin 20 further right than the row above.
            return `<path d="${path`M${x - 60 + i * 20} ${y}q15 -9 30 0t30 0t30 0`}" fill="none" stroke="${WATER.core}" stroke-width="4" stroke-linecap="round" opacity=".8"/>`;
        })
        .join("");

/**
 * The tile itself stays still and just the two wave marks on it move.
 */
const sea: Art = time => {
    // A swing of 8 keeps both marks inside the tile, whose edges are at -49 and 49.
    const x = 8 * Math.sin(time * Math.PI * 2);
    // The second mark uses -x, so the two slide against each other: at x 8 they start at -22 and
    // -12, at x -8 at -38 and 4.
    return `<rect x="-49" y="-32" width="98" height="64" rx="9" fill="${gradient([WATER.body, WATER.deep])}" stroke="${WATER.ink}" stroke-opacity=".5" stroke-width="2"/><path d="${path`M${x - 30} -10q8 -6 16 0t16 0M${-x - 4} 12q8 -6 16 0t16 0`}" fill="none" stroke="${WATER.light}" stroke-width="3" stroke-linecap="round"/>`;
};

/**
 * Rises and sinks by 3 while it tilts by up to 4 degrees. The extra 1 in the tilt's sine shifts it
 * against the rise, so the two do not peak together. The hull is painted after the mast and sails
 * because the mast's foot reaches down behind it.
 */
const ship: Art = time =>
    group(
        `${place(0, 3 * Math.sin(time * Math.PI * 2))} rotate(${Math.round(4 * Math.sin(time * Math.PI * 2 + 1))})`,
        cel("M-3 -4V-58H3V-4Z", TIMBER.body, TIMBER.ink, 2) +
            cel("M4 -56Q34 -44 30 -14L4 -12ZM-4 -50Q-26 -38 -24 -14L-4 -12Z", "#fff0d0", "#5a2a1c", 2.6) +
            fill("M5 -40Q24 -36 30 -30L30 -24L5 -28ZM-5 -38Q-18 -32 -24 -28V-22L-5 -27Z", "#e8503c") +
            cel("M-38 -12H40L30 10Q0 16 -26 10Z", TIMBER.body, TIMBER.ink, 2.8) +
            fill("M-35 -6H37L35 -1H-33Z", GOLD.body),
    );

/**
 * The figure is set up once at load and yields an art that the digging tip loops. The cast to Look
 * means the compiler does not report a required field that is absent here.
 */
const digger = spirit(
    {
        kind: "person",
        eye: "dot",
        hat: "band",
        hatColour: "#c8383a",
        wear: "vest",
        main: "#3a6a7a",
        second: "#f4f0e6",
        weapon: "pickaxe",
    } as Look,
    "attack",
    { size: 0.5 },
);

/**
 * A lift of exactly 0 means closed: the lock plate shows and there is no glow. Any other value
 * adds the full glow behind the chest, drops the plate and raises the lid by 22 * lift with a turn
 * of -12 * lift, so 0.5 lifts it by 11 and turns it by 6 degrees. The reward clip shakes the
 * closed chest until step 14, then opens it within a quarter of the remaining 28 steps, that is 7.
 */
const chest = (lift: number): string =>
    (lift ? constant(glow(190, GOLD))(0) : "") +
    cel("M-46 -2H46V38Q46 44 40 44H-40Q-46 44 -46 38Z", TIMBER.body, TIMBER.ink, 3) +
    fill("M-34 -2H-24V44H-34ZM24 -2H34V44H24Z", GOLD.deep) +
    group(
        place(0, -2 - lift * 22, -lift * 12),
        cel("M-48 0Q-50 -36 0 -38Q50 -36 48 0Z", TIMBER.light, TIMBER.ink, 3) +
            fill("M-35 0Q-36 -28 -25 -32L-16 -34Q-26 -26 -25 0ZM35 0Q36 -28 25 -32L16 -34Q26 -26 25 0Z", GOLD.body),
    ) +
    (lift ? "" : cel("M-10 -10H10V12Q0 18 -10 12Z", GOLD.body, GOLD.ink, 2.4) + fill(oval(3, 4, 0, 1), GOLD.ink));

/**
 * The seal is stretched upwards by wrapping its markup: replace puts an outer group before the
 * first <g, and the closing tag added after it ends that group. This relies on the seal's markup
 * containing a group. The shackle is drawn before the body so that the body covers its lower end.
 */
const bigLock: Art = time =>
    constant(seal(190, SHADOW, { come: 0, turn: 0 }))(0).replace("<g", `<g transform="scale(1 1.8)"><g`) +
    "</g>" +
    group(
        place(0, 2 * Math.sin(time * Math.PI * 2)),
        cel(`${oval(30, 34, 0, -24)}${oval(18, 22, 0, -24)}`, STEEL.body, "#2a1820", 3) +
            cel("M-44 -18H44V34Q0 54 -44 34Z", gradient([GOLD.light, `${GOLD.body}@.4`, GOLD.deep]), GOLD.ink, 3.4) +
            cel("M-6 4A10 10 0 1 1 6 4L10 26H-10Z", "#3a1a14", GOLD.ink, 1),
    ) +
    twinkle(40, GOLD)((time * 1.3) % 1);

/** Both halves of the great lock and its shackle fly apart and fall. */
const lockParts: Art = time => {
    // Works like a throw: a steady speed plus a fall that grows with the square of time. Negative
    // y goes up, so the shackle's -330 peaks near time 0.39 at about -65 and ends at 90, below its
    // start.
    const flying = (x: number, y: number, turn: number, part: string): string =>
        group(place(x * time, y * time + 420 * time * time, turn * time), part);
    // Draws the right half, and a side of -1 mirrors it into the left one. The mirroring sits
    // inside the flying group, so it does not reverse the direction of flight.
    const half = (side: number): string =>
        group(
            `scale(${side} 1)`,
            cel("M0 -18H44V34Q24 45 2 46L10 30L-6 14L8 -4Z", gradient([GOLD.light, `${GOLD.body}@.4`, GOLD.deep]), GOLD.ink, 3.4),
        );
    // Stays fully visible until two thirds of the time, then fades to nothing: at 0.8 the value is
    // 0.6. At time 0 no part has moved yet, and the table places this art at 10, 40 like the whole
    // lock, so the pieces start where the lock hung.
    return veil(
        Math.min(1, 3 - 3 * time),
        flying(40, -330, 200, cel(`${oval(30, 34, 0, -24)}${oval(18, 22, 0, -24)}`, STEEL.body, "#2a1820", 3)) +
            flying(-170, -190, -150, half(-1)) +
            flying(180, -210, 170, half(1)),
    );
};

/**
 * One value drives both lights, so the halo and the carved lines brighten together.
 */
const runeStone: Art = time => {
    // Shifts the sine into the range 0 to 1, with 1 at time 0.25 and 0 at 0.75.
    const shine = 0.5 + 0.5 * Math.sin(time * Math.PI * 2);
    // The halo is taken at a fixed 0.5 with come 0 and go 1, so its pulse comes from alpha alone,
    // between 0.35 and 0.75. The lines range from 0.45 to 1 and are not fully dark even at the
    // lowest point. The lighter face is laid over the darker block to give the stone a side in
    // shadow.
    return (
        glow(90, ICE, { alpha: 0.35 + 0.4 * shine, come: 0, go: 1 })(0.5) +
        cel("M-18 24L-24 -8L-10 -30L12 -28L24 -4L17 25Z", STONE.deep, STONE.ink, 3) +
        fill("M-18 24L-24 -8L-10 -30L-4 -24L-14 -6L-10 25Z", STONE.body) +
        `<path d="M-6 -16H9M1 -18V16M-7 -2L9 -4M-8 10Q2 2 10 12" fill="none" stroke="${ICE.light}" stroke-width="4" stroke-linecap="round" opacity="${Math.round((0.45 + 0.55 * shine) * 100) / 100}"/>`
    );
};

/**
 * The claws strike from left to right: cuts at x -18, 0 and 18 start at steps 0, 1 and 2 and last
 * 10 steps each. The burst waits until 3, when all three have begun.
 */
const scratch = once(
    16,
    ...[-1, 0, 1].map(i => during(i + 1, 11 + i, at(i * 18, 0, cut(110, 66, BLOOD, 0.14)))),
    during(3, 14, burst(76, BLOOD)),
);

/** Icons, arrows and titles of the windows and guides. */
// biome-ignore format: one part a line
export const SIGNALS: Effects = {
    SEQ_REWARD_TITLE: effect("animation battle", title("获得奖励")),
    SEQ_TITLE_FIRST_REWARD: effect("battle fuben", title("首通奖励")),
    SEQ_TITLE_NEW_FUNC: effect("animation", title("新功能")),
    SEQ_CATCH_TITLE: effect("npc", title("新鸟入队")),
    SEQ_TITLE_COOK: effect("npc", title("出锅啦")),
    SEQ_DIALOG_NEXT: effect("animation", held(3, loop(24, time => group(
        place(0, 4 * Math.sin(time * Math.PI * 2)),
        cel("M-13 -8H13L0 10Z", GOLD.body, GOLD.ink, 2.6) + fill("M-9 -6H6L0 1Z", GOLD.core),
    )))),
    SEQ_GUIDE_ARROW: effect("animation", loop(20, pointer(0, FIRE))),
    SEQ_ROLE_LOADING: effect("animation", loop(30, time => fill(oval(30, 8), "#1c1410").replace("<path", '<path opacity=".3"') + group(
        `translate(0 -44) rotate(${time * 360})`,
        taiji(24),
    ))),
    SEQ_SECRET_STAR: effect("animation world realm", once(30, during(0, 30, time => twinkle(54, GOLD)(time) + group(
        "rotate(45)",
        twinkle(30, GOLD)(time),
    )))),
    SEQ_BATTLE_TIP: effect("world realm union", held(3, loop(30, nodding(at(0, -26, () => group("scale(1.15)", badge(crossed("sword")))))))),
    SEQ_WIN_FLAG: effect("world realm union fuben", held(3, loop(24, flag))),
    SEQ_KUANG_SELECT: effect("animation", held(3, loop(24, at(42, 42, chosen)))),
    SEQ_UPGRADE_ARROW: effect("animation", held(3, loop(24, time => group(
        place(0, 3 * Math.sin(time * Math.PI * 2), 0, 1.25),
        plusArrow(LEAF)(0),
    )))),
    SEQ_UPGRADE_KUANG: effect("animation npc", upgraded(230, 150)),
    SEQ_UPGRADE_KUANG_MINI: effect("animation", upgraded(74, 74)),
    SEQ_UPGRADE_BLUE: effect("animation", once(26,
        during(0, 14, burst(150, ICE)),
        during(0, 20, ring(210, ICE, { flat: 1, width: 0.08 })),
        during(2, 26, sparks(12, 220, ICE)),
        during(4, 26, drifting(8, 150, 60, 3, twinkle(32, ICE), { rise: 50 })),
    )),
    SEQ_YUAN_HANG: effect("fuben", {
        water: held(4, loop(32, ripples)),
        tile: held(4, loop(32, sea)),
        ship: held(3, loop(30, at(0, 14, ship))),
        icon1: held(3, loop(30, nodding(() => group("scale(.5)", chest(0))))),
        icon2: held(3, loop(30, nodding(icon("noto:wrapped-gift", 42)))),
        icon3: held(3, loop(30, nodding(() => group("scale(.75)", skull(50, STONE)(0) + group("translate(0 4)", crossed("sabre")))))),
        icon4: held(3, loop(30, nodding(together(constant(glow(80, GOLD)), icon("game-icons:open-treasure-chest:gold", 46))))),
        icon5: held(3, loop(30, at(0, 0, gusts(4, 70, 34, WIND, { thick: 8 })))),
        icon6: held(3, loop(30, time => `${constant(spiral(84, WATER))(0).replace("<path", `<g transform="scale(1 .55) rotate(${Math.round(time * 120)}) scale(1 1.8)"><path`)}</g>`)),
    }),
    SEQ_TOWN_TRANS: effect("fuben", once(26,
        during(0, 26, spiral(150, WATER)),
        during(4, 24, splash(110, 80, WATER)),
        during(6, 26, ring(160, WATER)),
    )),
    SEQ_EVIL_ENTRY_LOCK: effect("land", held(3, loop(30, at(10, 40, bigLock)))),
    SEQ_EVIL_ENTRY_BREAK: effect("land", once(36,
        during(0, 36, at(10, 40, lockParts)),
        during(0, 12, at(10, 40, burst(230, GOLD))),
        during(0, 20, at(10, 40, sparks(14, 300, GOLD))),
    )),
    SEQ_RUNE_STONE: effect("land battle", held(3, loop(30, runeStone))),
    SEQ_DIVINE_LUCKY: effect("npc", held(3, loop(30,
        at(0, 0, constant(rays(10, 110, GOLD, { turn: 0 }))),
        nodding(brushed("吉", 52, BLOOD, { come: 0, go: 1 })),
    ))),
    // Shown four times as large: soft light without contours.
    SEQ_DIVINE_RESULT_EFFECT: effect("npc", once(36,
        during(0, 36, rays(18, 250, GOLD, { turn: 60, layers: 4 })),
        during(2, 36, glow(230, GOLD, { come: 0.35, go: 0.55, alpha: 0.45 })),
    ), true),
    SEQ_BIRD_HURT: effect("bird", once(14,
        during(0, 9, burst(84, GOLD)),
        during(2, 14, drifting(5, 80, 40, 3, feather(26, DUST), { rise: -34, turn: 200, share: 0.8 })),
    )),
    SEQ_BIRD_CRIT: effect("bird", {
        SEQ_BIRD_CRIT1: scratch,
        SEQ_BIRD_CRIT2: once(18,
            ...[0, 4, 8].map((start, i) => during(start, start + 9, at(
                [-26, 22, 0][i],
                [-18, -4, 18][i],
                burst(78 + i * 18, GOLD, { seed: i + 2 }),
            ))),
            during(8, 18, sparks(9, 150, GOLD)),
        ),
        SEQ_BIRD_CRIT3: once(24,
            during(0, 14, at(0, 0, sparks(12, 170, FIRE))),
            during(0, 10, burst(100, FIRE)),
            during(2, 24, drifting(12, 140, 70, 5, feather(32, FIRE), { rise: -60, turn: 260, share: 0.7 })),
        ),
    }),
    SEQ_DIGGING_TIP: effect("npc", loop(24, digger)),
    SEQ_DIG_BOX: effect("npc", {
        empty: loop(2, () => chest(0)),
        reward: once(42,
            during(0, 14, time => group(`rotate(${Math.round(7 * Math.sin(time * 34))})`, chest(0))),
            during(14, 42, time => chest(over(Math.min(1, time * 4)))),
            during(14, 30, sparks(12, 220, GOLD)),
            during(15, 42, at(0, -10, thrown(9, 200, 110, 3, i => coin(20 + (i % 3) * 4, GOLD)))),
        ),
    }),
};
