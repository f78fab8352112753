import { ConstData } from "../core/ConstData";
import { AssetDict } from "../core/load/AssetDict";
import { SceneID } from "../core/scene/SceneID";
import { SceneManager } from "../core/scene/SceneManager";
import { SerBossProxy } from "../model/boss/SerBossProxy";
import { DuelProxy } from "../model/duel/DuelProxy";
import { SoloProxy } from "../model/duel/SoloProxy";
import { MarkProxy } from "../model/mark/MarkProxy";
import { UnionProxy } from "../model/union/UnionProxy";
import { UnlockManager } from "../model/unlock/UnlockManager";
import { UnlockProxy } from "../model/unlock/UnlockProxy";
import { TimeProxy } from "../net/clock/TimeProxy";
import type { WindowSet } from "./WindowSet";

/** Whether a place is open; it says why not. */
type Gate = () => boolean;

/** What a button of the town leads to. */
interface Module {
    gate?: Gate;
    open: (windows: WindowSet) => unknown;
}

const feature =
    (id: number): Gate =>
    () =>
        UnlockProxy.instance.isOpen(id, true);

const window = (name: string, gate?: Gate, args?: unknown[]): Module => ({
    gate,
    open: windows => windows.open(name, args),
});

const scene = (id: string, gate?: Gate, enter = (): unknown => SceneManager.instance.create(id)): Module => ({
    gate,
    open: enter,
});

/** The gate scene tells its story once; afterwards the way leads straight to the map. */
const realm = (): string => (MarkProxy.instance.isFinish(102) ? SceneID.REALM : SceneID.REALM_ENTRY);

/** By the names of the buttons, which other screens use too. */
export const MODULES: Record<string, Module | undefined> = {
    btnDepot: window("DepotPanel"),
    btnBarrack: window("HeroPanel"),
    btnTavern: window("TavernPanel"),
    btnMarket: window("MarketPanel"),
    btnMansion: window("MansionPanel", feature(2)),
    btnWanted: window("WantedPanel", feature(12)),
    btnFuben: scene(SceneID.FUBEN),
    btnDoor: {
        open: () => AssetDict.checkGroup(ConstData.HELL, () => void SceneManager.instance.create(realm())),
    },
    btnUnion: {
        gate: feature(30),
        open: async windows => {
            if (!(await UnionProxy.instance.checkEnter())) return;
            if (UnionProxy.instance.data) await SceneManager.instance.create(SceneID.UNION);
            else await windows.open("UnionJoinPanel", []);
        },
    },
    btnPet: window("PetPanel", feature(31), []),
    btnShop: window("ShopMoneyPanel", feature(36)),
    btnMake: window("EquipMakePanel"),
    btnOption: window("OptionPanel"),
    btnMall: window("MallPanel", () => UnlockManager.isPayOpen(true), []),
    btnPhone: {
        ...window("PhonePanel", feature(23)),
        open: windows => AssetDict.checkGroup(ConstData.GROUP_PHONE, () => void windows.open("PhonePanel")),
    },
    btnUnlock: window("UnlockPanel"),
    btnRank: window("RankPanel", () => feature(28)() && !TimeProxy.instance.rank.running),
    btnVip: window("WorkPanel", undefined, [1]),
    btnPack: window("PackPanel", feature(1)),
    btnGrail: window("GrailPanel"),
    btnWork: window("WorkPanel", undefined, [0]),
    btnHonor: window("HonorPanel"),
    btnConsult: window("ConsultPanel"),
    btnHell: scene(SceneID.HELL),
    btnWorld: scene(SceneID.WORLD, feature(37)),
    btnDuel: scene(SceneID.DUEL, feature(29), () => DuelProxy.instance.gotoScene(true)),
    btnBoss: scene(SceneID.SER_BOSS, feature(35), () => SerBossProxy.instance.gotoScene()),
    btnSolo: scene(SceneID.SOLO, feature(39), () => SoloProxy.instance.gotoScene(true)),
    btnChat: window("ChatHallPanel", () => UnlockManager.isChatOpen(true), []),
};

/** Opens what belongs to a button, unless its gate is closed. */
export function openModule(name: string, windows: WindowSet): void {
    const module = MODULES[name];
    if (module && module.gate?.() !== false) void module.open(windows);
}
