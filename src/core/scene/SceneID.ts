/*
 * Holds the ids of the scenes and a table that tells how to load each one. The table is keyed by
 * the id strings, such as "union_farwar", not by the constant names. It reads its groups from
 * ConstData while the module is evaluated, so ConstData must be initialised first; an import cycle
 * between the two could break that.
 */
import { ConstData } from "../ConstData";
import type { TipGroup } from "../load/TipGroup";

/**
 * The const assertion keeps the literal strings; with plain strings the compiler could no longer
 * check the table's keys.
 */
export const SceneID = {
    LOGO: "logo",
    TITLE: "title",
    PROLOGUE: "prologue",
    FUBEN: "fuben",
    HOME: "home",
    HELL: "hell",
    WORLD: "world",
    BATTLE: "battle",
    CAPTURE: "capture",
    DUEL: "duel",
    SHEEP: "sheep",
    REALM: "realm",
    UNION: "union",
    UNION_FARWAR: "union_farwar",
    SER_BOSS: "ser_boss",
    BIRD_PK: "bird_pk",
    SOLO: "solo",
    REALM_ENTRY: "realm_entry",
    GAMECOLOR: "gamecolor",
    GM: "gm",
} as const;

/**
 * The union of the id strings, under the same name as the object. An id added above makes the
 * compiler demand an entry in `SCENES`.
 */
export type SceneID = (typeof SceneID)[keyof typeof SceneID];

/** For each scene its class, which is also its file name, the resources it needs first, and those loaded once it is shown. */
export const SCENES: Record<SceneID, { scene: string; group?: TipGroup; later?: string }> = {
    logo: { scene: "SceneLogo" },
    title: { scene: "SceneTitle", group: ConstData.TITLE },
    prologue: { scene: "ScenePrologue", group: ConstData.GROUP_HOME },
    fuben: { scene: "SceneFuben", group: ConstData.GROUP_FUBEN },
    home: { scene: "SceneHome", group: ConstData.GROUP_HOME },
    hell: { scene: "SceneHell", group: ConstData.HELL },
    world: { scene: "SceneWorld", group: ConstData.WORLD },
    battle: { scene: "SceneBattle", group: ConstData.GROUP_BATTLE, later: "fighting" },
    capture: { scene: "SceneCapture" },
    duel: { scene: "SceneDuel", group: ConstData.DUEL },
    sheep: { scene: "SceneSheep" },
    realm: { scene: "SceneRealm", group: ConstData.REALM },
    union: { scene: "SceneUnion", group: ConstData.UNION },
    union_farwar: { scene: "SceneFarwar" },
    ser_boss: { scene: "SceneSerboss", group: ConstData.SERBOSS },
    bird_pk: { scene: "SceneBirdPk", group: ConstData.GROUP_BIRDPK },
    solo: { scene: "SceneSolo", group: ConstData.GROUP_SOLO },
    realm_entry: { scene: "SceneRealmEntry", group: ConstData.LAND },
    gamecolor: { scene: "SceneGameColor" },
    gm: { scene: "SceneGM" },
};
