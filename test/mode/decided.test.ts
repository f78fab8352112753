/*
 * Wins one battle in every location listed and checks when the victory is saved. The save is read
 * before the result, right after it, and again after the celebration has been tapped through. The
 * last two must be equal, so closing the game during the cheers loses nothing. Only the locations
 * in TOLD must show no change at the moment of the result.
 */
import { afterEach, expect, test, vi } from "vitest";
import type { ABattle } from "../../src/battle/ABattle";
import { SceneBattle } from "../../src/battle/SceneBattle";
import { ConfigGame } from "../../src/config/ConfigGame";
import { Dungeon } from "../../src/config/ids/Dungeon";
import { Location } from "../../src/core/scene/Location";
import { AreaProxy } from "../../src/model/campaign/AreaProxy";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { SecretProxy } from "../../src/model/campaign/SecretProxy";
import { DuelProxy } from "../../src/model/duel/DuelProxy";
import { DuelRivalVO } from "../../src/model/duel/DuelRivalVO";
import { SoloProxy } from "../../src/model/duel/SoloProxy";
import { FubenProxy } from "../../src/model/fuben/FubenProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { RealmProxy } from "../../src/model/realm/RealmProxy";
import { TownProxy } from "../../src/model/town/TownProxy";
import { FarwarProxy } from "../../src/model/union/FarwarProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { RankData } from "../../src/net/req/rank/RankData";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { tap } from "../touch";
import { fieldForAll } from "../worlds/forAll";
import { startPlayer } from "../worlds/player";
import { twin } from "./duel/twin";

const game = fieldForAll();
let scene: SceneBattle;
afterEach(() => {
    scene.destroy();
    vi.restoreAllMocks();
});

/** Their victories are decided by the server. */
const TOLD: Location[] = [Location.BOSS, Location.FARWAR];

const tables = () => ConfigGame.instance.dict;

/** The parameter of each battle that can be won. */
const FIGHTS: Record<Exclude<Location, typeof Location.SHEEP>, () => unknown> = {
    [Location.MISSION]: () => MissionProxy.instance.row(108),
    [Location.TOWER]: () => AreaProxy.instance.list[0],
    [Location.DUEL]: () => Object.assign(new DuelRivalVO(), { lordVO: twin() }),
    [Location.ROB]: () => MissionProxy.instance.list.find(mission => mission.townVO),
    [Location.BOSS]: () => null,
    [Location.FARWAR]: () => FarwarProxy.instance.list[0],
    [Location.HELL]: () => HellProxy.instance.getInfo(9),
    [Location.REALM]: () => RealmProxy.instance.list[0],
    [Location.SOLO]: () => ({
        rankData: new RankData(1, { value: 5, score: 900, extra: JSON.stringify(["张三", 50, 1, LordProxy.instance.soloTeam]) }),
        lordVO: twin(),
    }),
    [Location.DJT]: () => FubenProxy.instance.getVO(Dungeon.DJT).list[0],
    [Location.YHTX]: () => null,
    [Location.FJZ]: () => tables().fuben_fjz[1],
    // The battle takes a list here, not a single entry, and tempPos has to be one step ahead of
    // curPos before it starts.
    [Location.DXC]: () => {
        const maze = FubenProxy.instance.getVO(Dungeon.DXC);
        maze.tempPos = maze.curPos + 1;
        return maze.list.slice(0, 1);
    },
    [Location.SLD]: () => null,
    [Location.SLYJ]: () => tables().fuben_slyj[0],
    [Location.JXT]: () => LordProxy.instance.vo.hero.list[0],
    [Location.JBC]: () => null,
    [Location.BLC]: () => null,
    [Location.LFZD]: () => null,
    [Location.CLSL]: () => tables().fuben_clsl[0],
    [Location.SECRET_ROOM]: () => null,
    [Location.BAO_XIANG_GUAI]: () => SecretProxy.instance.list.find(({ baseInfo }) => baseInfo.funcType === 2),
    [Location.UNLOCK_DOOR]: () => null,
};

// Object.entries turns the location keys into strings, which is why the test converts them back
// with Number.
test.each(Object.entries(FIGHTS))("location %s: what a victory brings is there before it is celebrated", async (location, data) => {
    startPlayer(40);
    HellProxy.instance.cur.setv(60);
    TownProxy.instance.handleEnter();
    // Has to come before data() is called, since the SOLO entry writes soloTeam into its rank
    // data.
    LordProxy.instance.soloTeam = LordProxy.instance.duelMain = LordProxy.instance.vo.hero.list.map(({ roleInfo }) => roleInfo.id);
    // Both reports count as accepted at once, so no server is needed.
    for (const proxy of [DuelProxy, SoloProxy]) vi.spyOn(proxy.instance, "submitScore").mockResolvedValue(true);
    const param = { location: Number(location) as Location, data: data() };
    await SceneBattle.load(param);
    scene = new SceneBattle();
    scene.show(param);
    const before = StoreProxy.instance.saveData;
    const battle: ABattle = Reflect.get(scene, "_battle");
    // No time passes between setResult and the next reading of the save, so whatever the victory
    // brings has to be stored within this call.
    battle.setResult(true);
    const decided = StoreProxy.instance.saveData;
    // Twenty rounds of 700 ms, each with a tap, give the celebration 14 seconds; a reward paid
    // only there would change the save and fail the test.
    for (let i = 0; i < 20; i++) {
        game.run(700);
        tap(game.stage, 20, 300);
    }
    expect(StoreProxy.instance.saveData).toBe(decided);
    expect(decided === before).toBe(TOLD.includes(param.location));
});
