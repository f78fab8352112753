import { Counter } from "../config/ids/Counter";
import { Feature } from "../config/ids/Feature";
import { ConstData } from "../core/ConstData";
import { AssetDict } from "../core/load/AssetDict";
import { prefetch } from "../core/load/prefetch";
import { SceneID } from "../core/scene/SceneID";
import { SceneManager } from "../core/scene/SceneManager";
import { Resources } from "../engine/Resources";
import { SerBossProxy } from "../model/boss/SerBossProxy";
import { DuelProxy } from "../model/duel/DuelProxy";
import { SoloProxy } from "../model/duel/SoloProxy";
import { MarkProxy } from "../model/mark/MarkProxy";
import { UnionProxy } from "../model/union/UnionProxy";
import { UnlockManager } from "../model/unlock/UnlockManager";
import { UnlockProxy } from "../model/unlock/UnlockProxy";
import { TimeProxy } from "../net/clock/TimeProxy";
import { WindowSet } from "./WindowSet";

/** Whether a place is open; it says why not. */
type Gate = () => boolean;

/** What a button of the town leads to. */
interface Module {
    window?: string;
    gate?: Gate;
    open: (windows: WindowSet) => unknown;
}

const feature =
    (id: Feature): Gate =>
    () =>
        UnlockProxy.instance.isOpen(id, true);

const window = (name: string, gate?: Gate, args?: unknown[]): Module => ({
    window: name,
    gate,
    open: windows => windows.open(name, args),
});

const scene = (id: SceneID, gate?: Gate, enter = (): unknown => SceneManager.instance.create(id)): Module => ({
    gate,
    open: enter,
});

/** The gate scene tells its story once; afterwards the way leads straight to the map. */
const realm = (): SceneID => (MarkProxy.instance.isFinish(Counter.REALM_OPENED) ? SceneID.REALM : SceneID.REALM_ENTRY);

/** By the names of the buttons, which other screens use too. */
const MODULES: Record<string, Module | undefined> = {
    btnDepot: window("DepotPanel"),
    btnBarrack: window("HeroPanel"),
    btnTavern: window("TavernPanel"),
    btnMarket: window("MarketPanel"),
    btnMansion: window("MansionPanel", feature(Feature.MANSION)),
    btnWanted: window("WantedPanel", feature(Feature.WANTED)),
    btnFuben: scene(SceneID.FUBEN),
    btnDoor: {
        open: () => AssetDict.checkGroup(ConstData.HELL, () => void SceneManager.instance.create(realm())),
    },
    btnUnion: {
        gate: feature(Feature.UNION),
        open: async windows => {
            if (!(await UnionProxy.instance.checkEnter())) return;
            if (UnionProxy.instance.data) await SceneManager.instance.create(SceneID.UNION);
            else await windows.open("UnionJoinPanel", []);
        },
    },
    btnPet: window("PetPanel", feature(Feature.PETS), []),
    btnShop: window("ShopMoneyPanel", feature(Feature.INGOT_SHOP)),
    btnMake: window("EquipMakePanel"),
    btnOption: window("OptionPanel"),
    btnMall: window("MallPanel", () => UnlockManager.isPayOpen(true), []),
    btnPhone: {
        ...window("PhonePanel", feature(Feature.PHONE)),
        open: windows => AssetDict.checkGroup(ConstData.GROUP_PHONE, () => void windows.open("PhonePanel")),
    },
    btnUnlock: window("UnlockPanel"),
    btnRank: window("RankPanel", () => feature(Feature.RANKS)() && !TimeProxy.instance.rank.running),
    btnVip: window("WorkPanel", undefined, [1]),
    btnPack: window("PackPanel", feature(Feature.BATTLE_PACK)),
    btnGrail: window("GrailPanel"),
    btnWork: window("WorkPanel", undefined, [0]),
    btnHonor: window("HonorPanel"),
    btnConsult: window("ConsultPanel"),
    btnHell: scene(SceneID.HELL),
    btnWorld: scene(SceneID.WORLD, feature(Feature.WORLD)),
    btnDuel: scene(SceneID.DUEL, feature(Feature.DUEL), () => DuelProxy.instance.gotoScene(true)),
    btnBoss: scene(SceneID.SER_BOSS, feature(Feature.BOSS), () => SerBossProxy.instance.gotoScene()),
    btnSolo: scene(SceneID.SOLO, feature(Feature.SOLO), () => SoloProxy.instance.gotoScene(true)),
    btnChat: window("ChatHallPanel", () => UnlockManager.isChatOpen(true), []),
};

/** Fetches what is behind the buttons while the player looks round. */
export function prepareModules(): void {
    for (const module of Object.values(MODULES)) if (module?.window) WindowSet.prepare(module.window);
    SceneManager.instance.prepare(SceneID.WORLD);
    prefetch(() => Resources.loadGroup("windows", false));
    for (const id of [SceneID.BATTLE, SceneID.HELL]) SceneManager.instance.prepare(id);
}

/** Opens what belongs to a button, unless its gate is closed. */
export function openModule(name: string, windows: WindowSet): void {
    const module = MODULES[name];
    if (module && module.gate?.() !== false) void module.open(windows);
}
