/*
 * Turns the tables of skins into a flat list of drawing jobs, as plain data; nothing is drawn
 * here. Each job pairs a key and its loading groups with a `FigureJob`, whose `draw` field tells
 * make.ts which branch to take. Unit skins go through `unitClips` for their named clips and
 * `groupOf` for their group, then `clipJob` wraps them and `later` marks them. Single pictures
 * take the shorter way through `job` alone.
 */
import type { Job } from "../../jobs";
import type { Action } from "./actions";
import type { Clip } from "./atlas";
import { ALL_SKINS, hasCrimson, stageSize } from "./facts";
import type { Look, Skin } from "./look";
import { BIRDS, PETS } from "./skins/beasts";
import { DEAD } from "./skins/enemies";
import { HEROES } from "./skins/heroes";
import { SOLDIERS } from "./skins/soldiers";
import { KEEPERS, LORD, WALKERS } from "./skins/townsfolk";

/** What make.ts can draw. */
export type FigureJob =
    | { draw: "clips"; clips: Record<string, Clip>; density: number }
    | { draw: "portrait"; look: Look }
    | { draw: "figure"; look: Look; w: number; h: number }
    | { draw: "stranger" };

/**
 * The default set for a unit. `unitClips` also recognises it by identity, so pass this very array,
 * not a copy, where the full set is meant.
 */
const ACTIONS: Action[] = ["stand", "move", "attack", "dead", "win"];
const SHEEP: Look = { kind: "sheep", main: "#fbf6ec" };
/**
 * "win" comes twice, so the clips are named by position, shake0 to shake3; named by action, the
 * second would replace the first.
 */
const SHEEP_PLAY: Action[] = ["win", "stand", "move", "win"];
const SCARECROW: Look = { kind: "scarecrow", main: "#6a8ab0" };
const SERVER_BOSS = 188;
const WATCHTOWER = 141;

/**
 * Keys have to stay distinct, since make.ts names the image files after them. KEEPERS and the
 * HEROES below 1000 share the AVATAR prefix, so their ids must not overlap. Skins with ids from
 * 1000 up get clips but no ROLE_ICON.
 */
export function jobs(): Job[] {
    return [
        ...ALL_SKINS.flatMap(skin =>
            skin.id === SERVER_BOSS ? bossJobs(skin) : [later(clipJob(`ROLE_SKIN${skin.id}`, unitClips(skin), groupOf(skin)))],
        ),
        ...ALL_SKINS.filter(({ id }) => id < 1000).map(skin => job(`ROLE_ICON${skin.id}`, { draw: "portrait", look: skin.look }, [])),
        job("SECRET", { draw: "stranger" }, []),
        ...BIRDS.flatMap(({ id, look }) => [
            later(
                clipJob(`BIRD_SKIN${id}`, { stand: { look, action: "stand", size: 1.1 }, attack: { look, action: "attack", size: 1.1 } }, [
                    "bird",
                ]),
            ),
            job(`BIRD_ICON${id}`, { draw: "figure", look, w: 80, h: 80 }, []),
        ]),
        ...KEEPERS.flatMap(({ id, look }) => [
            job(`AVATAR${id}`, { draw: "figure", look, w: 150, h: 210 }, []),
            job(`NPC${id}`, { draw: "portrait", look }, []),
        ]),
        ...HEROES.filter(({ id }) => id < 1000).map(({ id, look }) => job(`AVATAR${id}`, { draw: "figure", look, w: 240, h: 300 }, [])),
        clipJob("SEQ_NPC", Object.fromEntries(WALKERS.map(skin => [`npc${skin.id}`, strolling(skin)])), ["home"]),
        clipJob("SEQ_PLAYER_ANIMATE", { stand: clip(LORD[0], "stand"), move: clip(LORD[0], "move") }, ["fuben"]),
        clipJob("SEQ_SCARECROW_STAND", { stand: { look: SCARECROW, action: "stand", size: 0.4 } }, ["battle"]),
        clipJob("SEQ_SHEEP_SHAKE", Object.fromEntries(SHEEP_PLAY.map((action, i) => [`shake${i}`, { look: SHEEP, action, size: 0.5 }])), [
            "home",
        ]),
        clipJob("SEQ_LOADING_RUN", { run: clip(LORD[0], "move") }, ["preload"]),
    ];
}

const job = (key: string, arg: FigureJob, groups: string[]): Job => ({ family: "art/figures", key, groups, arg });

/** Townspeople are smaller than in battle, to match the houses. */
const strolling = (skin: Skin): Clip => ({ ...clip(skin, "move"), size: 0.68 * stageSize(skin) });

/** Loads the pictures when they are first shown, as only a few of them are seen at a time. */
const later = (job: Job): Job => ({ ...job, later: [] });

const clipJob = (key: string, clips: Record<string, Clip>, groups: string[]): Job =>
    job(key, { draw: "clips", clips, density: 1.5 }, groups);

/**
 * Spreading `false` adds nothing, so a clip in its own colours has no `red` property at all.
 */
const clip = (skin: Skin, action: Action, red = false): Clip => ({ look: skin.look, action, size: stageSize(skin), ...(red && { red }) });

/** Names of clips are the action and the camp whose colours the unit wears, such as "attack1". */
function unitClips(skin: Skin, actions = ACTIONS): Record<string, Clip> {
    // Camp 0 keeps the skin's own colours and camp 1 sets `red`: the default actions give stand0
    // to win0, and also stand1 to win1 if `hasCrimson` holds.
    const named = (camp: number): [string, Clip][] => actions.map(action => [`${action}${camp}`, clip(skin, action, camp === 1)]);
    // The gray clip goes only with the full default set; a caller that passes its own list of
    // actions, as `bossJobs` does, gets just those.
    const asleep: [string, Clip][] = isBuilding(skin) && actions === ACTIONS ? [["gray0", clip(skin, "gray")]] : [];
    return Object.fromEntries([...named(0), ...(hasCrimson(skin) ? named(1) : []), ...asleep]);
}

const isBuilding = ({ look }: Skin): boolean => ["tower", "tent", "spikes"].includes(look.kind);

/** The largest figure has two atlases: one for the lobby, one for the fight. */
const bossJobs = (skin: Skin): Job[] => [
    clipJob(`ROLE_SKIN${skin.id}_1`, unitClips(skin, ["stand", "move"]), ["boss"]),
    clipJob(`ROLE_SKIN${skin.id}_2`, unitClips(skin, ["attack", "dead", "win"]), ["boss"]),
];

/** The group that loads the clips' data. Battles need it even without the pictures, as clips time the attacks. */
function groupOf(skin: Skin): string[] {
    // `includes` compares object identity. It works because ALL_SKINS holds the same objects as
    // these tables; a copied skin would match none of them and fall through to the last line.
    if (HEROES.includes(skin)) return ["role"];
    if (SOLDIERS.includes(skin)) return ["army"];
    if (PETS.includes(skin)) return ["pet"];
    if (DEAD.includes(skin)) return ["hell"];
    return [skin.id === WATCHTOWER ? "realm" : "role"];
}
