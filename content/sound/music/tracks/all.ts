import type { Track } from "../Track";
import * as battle from "./battle";
import * as games from "./games";
import * as home from "./home";
import * as places from "./places";
import * as story from "./story";

/** All music by its key, in the order in which a new player hears it. */
export const TRACKS: Record<string, Track> = {
    BGM_TITLE: story.TITLE,
    BGM_FUNNY: story.FUNNY,
    BGM_WARM: story.WARM,
    BGM_HOME: home.HOME,
    BGM_BATTLE0: battle.BATTLE,
    BGM_WORLD: home.WORLD,
    BGM_BATTLE1: battle.BIG_BATTLE,
    BGM_SUCCESS: story.SUCCESS,
    BGM_FUBEN: places.DUNGEONS,
    BGM_SECRET: places.HIDDEN,
    BGM_BATTLE_SECRET: battle.SECRET_BATTLE,
    BGM_CAPTURE: games.CAPTURE,
    BGM_NIGHT: home.NIGHT,
    BGM_UNION: home.UNION,
    BGM_ANSWER: games.QUIZ,
    BGM_SEA: places.SEA,
    BGM_REALM: places.REALM,
    BGM_SHEEP_TITLE: games.SHEEP_MEADOW,
    BGM_BATTLE_SHEEP: games.SHEEP_HUNT,
    BGM_BIRDPK: games.BIRD_RING,
    BGM_BATTLE_BIRD: games.BIRD_FIGHT,
    BGM_SCENE_DUEL: games.DUEL_LOBBY,
    BGM_BATTLE_DUEL: battle.DUEL,
    BGM_SCENE_SOLO: games.SOLO_LOBBY,
    BGM_BATTLE_SOLO: battle.SOLO,
    BGM_SCENE_BOSS: battle.BOSS,
    BGM_FARWAR: places.WAR_MAP,
    BGM_BATTLE_FARWAR: battle.WAR,
};
