/*
 * Builds a battlefield without missions, on which tests place units and let time pass. openArena
 * fills the tables, loads one simple atlas for all figures, starts the battle managers and hangs
 * an Arena into the renderer. From then on arena.run advances the game, and its frames call
 * Arena.update, which moves bullets, units and the test's own parts. Random numbers come from
 * seed, so that a battle runs the same way each time.
 */
import { BATTLE_AWAY_UI } from "../../content/skins/battle/bars";
import { GATHER_TIP_ITEM } from "../../content/skins/battle/gather";
import { HEAD_BAR } from "../../content/skins/battle/role";
import { TIP_KUANG_UI } from "../../content/skins/core/effects";
import { BattleManager } from "../../src/battle/BattleManager";
import { BulletManager } from "../../src/battle/bullet/BulletManager";
import { ConstRole } from "../../src/battle/ConstRole";
import { CampManager } from "../../src/battle/manager/CampManager";
import { ManaManager } from "../../src/battle/manager/ManaManager";
import { SortManager } from "../../src/battle/manager/SortManager";
import { BaseRole } from "../../src/battle/role/BaseRole";
import { BattleRoleVO } from "../../src/battle/vo/BattleRoleVO";
import { type ArgData as Arg, ArgData } from "../../src/config/ArgData";
import { ConfigGame } from "../../src/config/ConfigGame";
import type { RoleInforVORow } from "../../src/config/hero/RoleInforVO";
import type { SkinInforVORow } from "../../src/config/hero/SkinInforVO";
import type { Tables } from "../../src/config/Tables";
import { GameCore } from "../../src/core/GameCore";
import type { IRender } from "../../src/core/IRender";
import { SoundManager } from "../../src/core/sound/SoundManager";
import { Random } from "../../src/engine/Random";
import type { ResourceList } from "../../src/engine/ResourceList";
import { Resources } from "../../src/engine/Resources";
import { bare, type Game } from "../play";

/** The clips of all figures: 10 frames each, with the hit on the fifth. */
const CLIP = Array.from({ length: 10 }, () => 0);
/**
 * One frame serves all figures and bullets. The nine clips share the same array, so a change to
 * CLIP alters each of them.
 */
const ATLAS = {
    scale: 1,
    frames: [[0, 0, 20, 40, -10, -40]],
    clips: Object.fromEntries(["stand0", "move0", "attack0", "dead0", "win0", "attack1", "fly", "hit", "skin"].map(name => [name, CLIP])),
};

/**
 * Skin and icon take the id of the role unless more says otherwise; it is spread last and
 * therefore wins.
 */
const role = (id: number, more: Partial<RoleInforVORow> = {}): RoleInforVORow => ({
    id,
    name: `兵${id}`,
    skin_id: id,
    icon_id: id,
    ...more,
});
const skin = (id: number, more: Partial<SkinInforVORow> = {}): SkinInforVORow => ({
    id,
    range: 50,
    frame: 5,
    scale: 1,
    width: 40,
    height: 60,
    ...more,
});

/** 1 and 2 soldiers, 3 an archer, 4 a hero, 5 fights heroes, 6 fights the role 1. */
const TABLES: Partial<Tables> = {
    role: [role(1), role(2), role(3), role(4, { type: 1 }), role(5, { favour: 1 }), role(6, { favour: 201 }), role(201)],
    role_skin: [1, 2, 3, 4, 5, 6, 201].map(id => skin(id, id === 3 ? { range: 200, bullet_id: 1 } : {})),
    bullet: [
        { id: 1, type: 1, speed: 300 },
        { id: 2, type: 2, speed: 400 },
        { id: 3, type: 2, speed: 400, aoe: 60 },
        { id: 4, type: 3, size: 100 },
    ],
    activity_time: [1, 2, 3, 5, 6].map(id => ({ id, start: "", end: "", label: "" })),
};

/** An empty field with seeded random numbers. */
export class Arena implements IRender {
    /** Updated after the units. */
    readonly parts: IRender[] = [];

    constructor(readonly game: Game) {}

    /** A fighter; its record as numbers: health, attack, then defences and the rest. */
    add(camp: number, id: number, x: number, y: number, stats: Partial<Record<Stat, number>> = {}): BaseRole {
        const unit = new BaseRole(camp, new BattleRoleVO(record(id, stats)));
        unit.setLocation(x, y);
        // backP gets the same point as the unit itself, so the two agree before the first frame.
        unit.move.backP.set(x, y);
        CampManager.instance.add(unit);
        // The status comes last, when the unit has its place and belongs to its camp.
        unit.changeStatus(ConstRole.AI_STAND);
        return unit;
    }

    run(seconds: number): void {
        this.game.run(1000 * seconds);
    }

    /** Runs one frame, in the order in which missions update their managers. */
    update(): void {
        // The order matters: bullets move before the units, sorting follows the units' new places,
        // and parts see the finished state of the same frame.
        BulletManager.instance.update();
        CampManager.instance.update();
        SortManager.instance.update();
        for (const part of this.parts) part.update();
    }
}

/**
 * The order of the names is the order of the fields in the record. A name moved or put in between
 * shifts the values after it into the wrong fields.
 */
const STATS = [
    "id",
    "hp",
    "atk",
    "defPhy",
    "defMag",
    "miss",
    "beiPhy",
    "beiMag",
    "critPhy",
    "critMag",
    "rePhy",
    "reMag",
    "rof",
    "spd",
    "mana",
] as const;
type Stat = (typeof STATS)[number];

function record(id: number, stats: Partial<Record<Stat, number>>): Arg {
    // Values from stats replace the defaults, id comes last so that stats cannot change it, and
    // whatever is left is 0. For example, record(3, { hp: 50 }) gives
    // 3&50&100&0&0&0&2&0&0&0&0&0&100&60&0.
    const all: Partial<Record<Stat, number>> = { hp: 1000, atk: 100, rof: 100, spd: 60, beiPhy: 2, ...stats, id };
    return new ArgData(STATS.map(name => all[name] ?? 0).join("&"));
}

/** Makes random numbers repeatable. */
export function seed(value: number): void {
    let state = value;
    // Replaces the generator for everything that draws from Random, until it is set again. The
    // state lives in this closure, so the same seed starts the same series over.
    Random.next = () => {
        state = (state + 0x6d2b79f5) | 0;
        let t = Math.imul(state ^ (state >>> 15), 1 | state);
        t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
        // The shift by 0 makes the number unsigned, and dividing by 2 to the 32nd gives a value
        // from 0 up to, but not including, 1.
        return ((t ^ (t >>> 14)) >>> 0) / 4_294_967_296;
    };
}

export async function openArena(tables: Partial<Tables> = {}): Promise<Arena> {
    const game = bare({ BATTLE_AWAY_UI, HEAD_BAR, GATHER_TIP_ITEM, TIP_KUANG_UI }, { groups: {}, files: {} });
    // Seeded before tables and managers are set up, so that anything they draw is repeatable too.
    seed(1);
    await ConfigGame.instance.initilize(
        new Proxy({ ...TABLES, ...tables }, { get: (all, name) => Reflect.get(all, name) ?? [] }) as Tables,
    );
    // The names come from the default tables, not from those passed in. Rows added by a test
    // should use a skin listed here, as no clips are loaded for others.
    const names = [...TABLES.role!.map(({ id }) => `ROLE_SKIN${id}`), ...TABLES.bullet!.map(({ id }) => `BULLET_SKIN${id}`)];
    await loadClips(names);
    SoundManager.audio.play = SoundManager.music.play = () => {};
    BattleManager.instance.initilize();
    for (const manager of [BulletManager, CampManager, ManaManager, SortManager]) manager.instance.initilize();
    const arena = new Arena(game);
    // Without this the managers would stand still, since game.run reaches them through the
    // renderer.
    GameCore.render.add(arena, false);
    return arena;
}

async function loadClips(names: string[]): Promise<void> {
    // The atlas travels inside the address, so no file is needed. Its JSON stands there unescaped,
    // which works as long as it contains no # or %.
    const url = `data:application/json,${JSON.stringify(ATLAS)}`;
    const files: ResourceList["files"] = {};
    for (const name of names) {
        files[`${name}_json`] = { type: "json", url };
        files[`${name}_png`] = { type: "image", url: "", scale: 1, w: 64, h: 64 };
    }
    for (const name of ["BATTLE_BAR_WHITE", "BATTLE_BAR_GREEN", "BATTLE_BAR_RED", "IMG_WORD_MISS", "IMG_WORD_CRIT_PHY"])
        files[`${name}_png`] = { type: "image", url: "", scale: 1, w: 60, h: 5 };
    // The group is listed after both loops, when files holds all its entries; one added later
    // would not be loaded with it.
    Resources.use({ groups: { clips: Object.keys(files) }, files });
    await Resources.loadGroup("clips");
}
