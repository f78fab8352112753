/*
 * Fills a gallery of duel and solo screens, with one function under each name that opens that
 * screen on example data. `begin` writes a lord, teams, rivals, rank lists and counters into the
 * shared proxies. `lobby` then jumps to a scene and can open a window over it, while `fight` goes
 * straight into a battle. Window and battle arguments sit inside arrow functions, so they read the
 * proxies only once `begin` has filled them.
 */
import { Counter } from "../../config/ids/Counter";
import { Drop } from "../../config/ids/Reward";
import { row } from "../../config/row";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { Location } from "../../core/scene/Location";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { BattleDuelLosePanel } from "../../mode/duel/BattleDuelLosePanel";
import { BattleDuelWinPanel } from "../../mode/duel/BattleDuelWinPanel";
import { BattleSoloLosePanel } from "../../mode/solo/BattleSoloLosePanel";
import { BattleSoloWinPanel } from "../../mode/solo/BattleSoloWinPanel";
import { DuelProxy } from "../../model/duel/DuelProxy";
import { DuelRivalVO } from "../../model/duel/DuelRivalVO";
import { SoloProxy } from "../../model/duel/SoloProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { LordVO } from "../../model/lord/LordVO";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { RankData } from "../../net/req/rank/RankData";
import { StoreProxy } from "../../net/store/StoreProxy";
import { exampleLord } from "../exampleLord";
import { SoloRewardPanel } from "../solo/SoloRewardPanel";
import { DuelBoxPanel } from "./DuelBoxPanel";
import { DuelChoosePanel } from "./DuelChoosePanel";
import { DuelEnterPanel } from "./DuelEnterPanel";
import { DuelShopPanel } from "./DuelShopPanel";
import { DuelTeamPanel } from "./DuelTeamPanel";
import { DuelText } from "./DuelText";

/**
 * Five names make five rivals. The rank lists of ten rows go round them twice through `i % 5`, so
 * index 7 gets the name at index 2.
 */
const NAMES = ["南宫破军大将", "阿斗不哭", "白马银枪", "卖草鞋的", "夜观天象"];

/** A lord with teams of his own at an hour when all arenas are open, and other lords like him. */
function begin(): void {
    // Comes first because it starts a new store and replaces the heroes; the nickname, teams and
    // rivals below build on that state.
    exampleLord();
    // Months count from 0 in `Date`, so this is a January day at 15:00 in the machine's own time
    // zone.
    TimeProxy.instance.cur.stamp = new Date(2030, 0, 5, 15).getTime();
    StoreProxy.instance.store.nickname = "周扛刀";
    LordProxy.instance.vo.hero.updateAtt();
    DuelProxy.instance.checkMyTeam();
    SoloProxy.instance.checkMyTeam();
    DuelProxy.instance.rankNum = 12;
    // Has to follow the hero and team steps: `newRival` reads the lord's duel teams and takes
    // skins from the first five heroes, so a shorter hero list would throw there.
    DuelProxy.instance.list = NAMES.map((nickname, i) => newRival(nickname, i));
    DuelProxy.instance.rankList = Array.from({ length: 10 }, (_, i) => entry(i, [NAMES[i % 5]], 1280 - 70 * i));
    SoloProxy.instance.rankNum.setv(7);
    SoloProxy.instance.segScore.setv(130);
    SoloProxy.instance.battleNum.setv(30);
    SoloProxy.instance.winNum.setv(17);
    // The figures fall row by row. The last row, i = 9, gets 90 - 36 = 54, then 0 because 7 - 9 is
    // held at zero, and a score of 1800 - 540 = 1260.
    SoloProxy.instance.rankList = Array.from({ length: 10 }, (_, i) =>
        entry(i, [NAMES[i % 5], 90 - 4 * i, Math.max(0, 7 - i), LordProxy.instance.soloTeam], 1800 - 60 * i),
    );
    MarkProxy.instance.addValue(Counter.DUEL_WINS, 4);
}

/**
 * Ranks start at 1 while `i` starts at 0, and the extras travel as JSON text: i = 0 gives rank 1
 * and value 100. Being a `const`, it can be used by `begin` only after the module has finished
 * loading.
 */
const entry = (i: number, extra: unknown[], score: number): RankData =>
    new RankData(i + 1, { value: 100 + i, score, extra: JSON.stringify(extra) });

function newRival(nickname: string, i: number): DuelRivalVO {
    const rival = new DuelRivalVO();
    const { duelMain, duelFu, vo } = LordProxy.instance;
    Object.assign(rival, { uid: 100 + i, level: 60 - i, nickname, skinID: vo.hero.list[i].skinID, lordVO: twin() });
    // Runs 160, 140, 120, 100, 80 over the five rivals; only the second one gets status 1, so the
    // list shows both states.
    rival.value.setv(160 - 20 * i);
    rival.status.setv(i === 1 ? 1 : 0);
    rival.loadTeam(DuelProxy.instance.collectTeam(duelMain), rival.teamMain);
    rival.loadTeam(DuelProxy.instance.collectTeam(duelFu), rival.teamFu);
    return rival;
}

/**
 * Goes through the save data to fill a new `LordVO`, so a rival never holds the player's own lord
 * object.
 */
function twin(): LordVO {
    const lord = new LordVO();
    lord.loadData = LordProxy.instance.vo.saveData;
    return lord;
}

/**
 * The outer call only remembers the scene and the window. Nothing is prepared until the returned
 * function runs, and `then` waits for the jump, so the window opens over the finished scene
 * change.
 */
const lobby =
    (id: SceneID, then: (() => void) | null = null) =>
    (): void => {
        begin();
        AssetDict.checkGroup(ConstData.GROUP_HOME, async () => {
            await SceneManager.instance.jump(id);
            then?.();
        });
    };

const fight = (location: Location, data: () => unknown) => (): void => {
    begin();
    void SceneManager.instance.createBattle(location, data(), false, false);
};

/**
 * Handed to the team and box windows as the object they report to; both methods do nothing, so
 * such a call leaves the lobby as it is.
 */
const back = { showTeam() {}, showBox() {} };

export default {
    DUEL_UI: lobby(SceneID.DUEL),
    DUEL_ENTER_UI: lobby(SceneID.DUEL, () => new DuelEnterPanel().initilize(DuelProxy.instance.list[0])),
    DUEL_TEAM_UI: lobby(SceneID.DUEL, () => new DuelTeamPanel(back).show()),
    DUEL_CHOOSE_UI: lobby(SceneID.DUEL, () =>
        new DuelChoosePanel().initilize(LordProxy.instance.vo.hero.sortList, 5, DuelText.CHOOSE_MAIN, () => {}),
    ),
    DUEL_SHOP_UI: lobby(SceneID.DUEL, () => new DuelShopPanel().show()),
    DUEL_BOX_UI: lobby(SceneID.DUEL, () => new DuelBoxPanel(back).show()),
    SOLO_UI: lobby(SceneID.SOLO),
    SOLO_REWARD_UI: lobby(SceneID.SOLO, () => new SoloRewardPanel().show()),
    DUEL: fight(Location.DUEL, () => DuelProxy.instance.list[0]),
    SOLO: fight(Location.SOLO, () => ({ rankData: SoloProxy.instance.rankList[0], lordVO: twin() })),
    BATTLE_DUEL_WIN_UI: () => {
        begin();
        new BattleDuelWinPanel(() => {}).initilize("碾压", 120, row("drop", Drop.DUEL_WON).countReward());
    },
    BATTLE_DUEL_LOSE_UI: () => {
        begin();
        new BattleDuelLosePanel(() => {}).initilize(20, row("drop", Drop.DUEL_LOST).countReward());
    },
    BATTLE_SOLO_WIN_UI: () => new BattleSoloWinPanel(() => {}).initilize(20),
    BATTLE_SOLO_LOSE_UI: () => new BattleSoloLosePanel(() => {}).initilize(10),
};
