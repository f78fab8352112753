/*
 * Maps each button of the town to the window or scene it opens and to the condition for it.
 * openModule() looks up the entry, asks its gate and then runs its opener; openSide() first
 * translates the side buttons of the maps into town buttons. The same table tells prepareModules()
 * which windows to preload. Gates and openers are functions, so the state of the game is read at
 * the press and not when the table is built.
 */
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
import type { HomeUI } from "./HomeUI";
import { WindowSet } from "./WindowSet";

/** Whether a feature is unlocked; if not, it shows a message why. */
type Gate = () => boolean;

/** What a button of the town opens. */
interface Module {
    /**
     * Read by prepareModules() alone; an entry without it is not preloaded as a window.
     */
    window?: string;
    /**
     * An entry without a gate is open to everybody.
     */
    gate?: Gate;
    open: (windows: WindowSet, args?: unknown[]) => unknown;
}

const feature =
    (id: Feature): Gate =>
    () =>
        UnlockProxy.instance.isOpen(id, true);

const window = (name: string, gate?: Gate, args?: unknown[]): Module => ({
    window: name,
    gate,
    // The entry's args step in when the caller gives none. btnVip thus opens WorkPanel with [1],
    // while args of [0] passed to openModule() would win.
    open: (windows, own = args) => windows.open(name, own),
});

/**
 * An enter passed by the caller replaces the default, and the id then plays no part in opening.
 */
const scene = (id: SceneID, gate?: Gate, enter = (): unknown => SceneManager.instance.create(id)): Module => ({
    gate,
    open: enter,
});

/** The scene at the gate is played once; afterwards the map opens directly. */
const realm = (): SceneID => (MarkProxy.instance.isFinish(Counter.REALM_OPENED) ? SceneID.REALM : SceneID.REALM_ENTRY);

/** The buttons of the town except those that `HomePanel` handles itself. */
export type TownButton = Exclude<keyof HomeUI & `btn${string}`, "btnTask" | "btnHide" | "btnShow">;

/** Also used by other screens. */
const MODULES: Record<TownButton, Module> = {
    btnDepot: window("DepotPanel"),
    btnBarrack: window("HeroPanel"),
    btnTavern: window("TavernPanel"),
    btnMarket: window("MarketPanel"),
    btnMansion: window("MansionPanel", feature(Feature.MANSION)),
    btnWanted: window("WantedPanel", feature(Feature.WANTED)),
    btnFuben: scene(SceneID.FUBEN),
    btnDoor: {
        // realm() is asked after the group has loaded, so the choice of scene follows the mark at
        // that moment.
        open: () => AssetDict.checkGroup(ConstData.HELL, () => void SceneManager.instance.create(realm())),
    },
    btnUnion: {
        gate: feature(Feature.UNION),
        // checkEnter() has to finish before data is read: with data the union's scene opens,
        // without it the window for joining.
        open: async windows => {
            if (!(await UnionProxy.instance.checkEnter())) return;
            if (UnionProxy.instance.data) await SceneManager.instance.create(SceneID.UNION);
            else await windows.open("UnionJoinPanel", []);
        },
    },
    btnPet: window("PetPanel", feature(Feature.PETS)),
    btnShop: window("ShopMoneyPanel", feature(Feature.INGOT_SHOP)),
    btnMake: window("EquipMakePanel"),
    btnOption: window("OptionPanel"),
    btnMall: window("MallPanel", () => UnlockManager.isPayOpen(true)),
    btnPhone: {
        ...window("PhonePanel", feature(Feature.PHONE)),
        // Keeps the window name and gate from the spread, but loads the phone group before
        // opening. It must stand after the spread to replace its opener.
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

/** Preloads the code and resources behind the buttons. */
export function prepareModules(): void {
    // WorkPanel belongs to two buttons, so it is prepared twice; prepare() has to cope with that.
    for (const module of Object.values(MODULES)) if (module.window) WindowSet.prepare(module.window);
    SceneManager.instance.prepare(SceneID.WORLD);
    prefetch(() => Resources.loadGroup("windows", false));
    for (const id of [SceneID.BATTLE, SceneID.HELL]) SceneManager.instance.prepare(id);
}

/** Opens the button's window or scene if its feature is unlocked; `args`: what the window shows, if not the usual. */
export function openModule(button: TownButton, windows: WindowSet, args?: unknown[]): void {
    // Both functions are taken off their entry and called alone, so an entry must not rely on
    // `this`.
    const { gate, open } = MODULES[button];
    // A missing gate gives undefined, which counts as open; just a plain false blocks. The opener
    // is not awaited.
    if (gate?.() !== false) void open(windows, args);
}

/** The buttons at the side of the maps, with those of the town that open the same. */
const SIDE_BUTTONS: Record<string, TownButton> = { btnCamp: "btnBarrack", btnDepot: "btnDepot", btnPack: "btnPack", btnPet: "btnPet" };

/**
 * Expects one of the keys of SIDE_BUTTONS. Another name finds no entry, and openModule() would
 * throw while unpacking it.
 */
export function openSide(button: string, windows: WindowSet): void {
    openModule(SIDE_BUTTONS[button], windows);
}
