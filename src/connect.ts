import { ConfigGame } from "./config/ConfigGame";
import { Channel } from "./config/ids/Channel";
import { Lang } from "./config/Lang";
import type { UnlockInforVO } from "./config/progress/UnlockInforVO";
import type { Tables } from "./config/Tables";
import { TipWord } from "./config/TipWord";
import { Above } from "./core/Above";
import { ConstData } from "./core/ConstData";
import { Layers } from "./core/Layers";
import { SceneManager } from "./core/scene/SceneManager";
import { SoundManager } from "./core/sound/SoundManager";
import { GuideManager } from "./mission/guide/GuideManager";
import { SecretManager } from "./mission/secret/SecretManager";
import { SecretProxy } from "./model/campaign/SecretProxy";
import { DropUtils } from "./model/good/DropUtils";
import { Notice } from "./model/notify";
import { OptionProxy } from "./model/option/OptionProxy";
import { TimeProxy } from "./net/clock/TimeProxy";
import { renewPage } from "./net/store/renewPage";
import { StoreProxy } from "./net/store/StoreProxy";
import { saveWhenLeft } from "./net/store/saveWhenLeft";
import { BasePlatform } from "./platform/BasePlatform";
import { ChannelProxy } from "./platform/ChannelProxy";
import { NativePlatform } from "./platform/NativePlatform";
import { platform, setPlatform } from "./platform/platform";
import { QSWebPlatform } from "./platform/QSWebPlatform";
import { RZPlatform } from "./platform/RZPlatform";
import { EffectManager } from "./ui/effects/EffectManager";
import { TopTextEffect } from "./ui/effects/TopTextEffect";
import { ConfirmFrame } from "./ui/frames/ConfirmFrame";
import { DialogFrame } from "./ui/frames/DialogFrame";
import { LockFrame } from "./ui/frames/LockFrame";
import { NewsFrame } from "./ui/frames/NewsFrame";
import { RewardGetFrame } from "./ui/frames/RewardGetFrame";
import { ServerFrame } from "./ui/frames/ServerFrame";
import { ServerTipFrame } from "./ui/frames/ServerTipFrame";
import { TroubleFrame } from "./ui/frames/TroubleFrame";
import { DropItem } from "./ui/items/DropItem";

/** Sets the core's callbacks to the layers above it, and fills the tables. */
export async function connect(document: unknown): Promise<void> {
    // Fills the existing object instead of replacing it, so modules that have already imported
    // `Above` see the new callbacks. `satisfies` makes a missing or misspelt callback a type
    // error. Most entries are arrow functions that look up `instance` when called, so connecting
    // does not itself create those singletons.
    Object.assign(Above, {
        text: Lang.getContent,
        loadingTip: () => TipWord.instance.randomTip,
        volMusic: () => OptionProxy.instance.volMusic,
        volAudio: () => OptionProxy.instance.volAudio,
        saveStore: () => StoreProxy.instance.saveAwait(),
        askServerTime: () => TimeProxy.instance.reqServerTime(),
        renewPage,
        // The core passes the data on as `unknown`; the cast checks nothing at run time, so the
        // caller must hand over a number here and an unlock row to `startGuide`.
        showDialog: data => DialogFrame.instance.create(data as number),
        startGuide: data => GuideManager.instance.create(data as UnlockInforVO),
        endGuide: () => GuideManager.instance.clean(),
        // Without a secret to show, the manager is never started.
        showSecrets: () => {
            if (SecretProxy.instance.hasSecret) SecretManager.instance.initilize();
        },
        endSecrets: () => SecretManager.instance.clean(),
    } satisfies typeof Above);
    Object.assign(Notice, {
        popText: (text, sound) => EffectManager.addPopText(text, sound),
        lackText: (goodID, needed) => EffectManager.addLackText(goodID, needed),
        topText: (text, colour, sound) => TopTextEffect.instance.create(text, colour, sound),
        wordText: (text, colour, size) => EffectManager.addWordText(text, Layers.hw, Layers.hh, Layers.popLayer, colour, size),
        confirm: (text, callback, owner, pause, sound) => ConfirmFrame.instance.create(text, callback, owner, pause, sound),
        news: (text, sound) => NewsFrame.instance.create(text, sound),
        serverSays: (text, callback, leave, pause) => ServerFrame.instance.create(text, callback, leave, pause),
        // The delay and text are set before the frame is created.
        wait: (delay, text) => {
            ServerTipFrame.instance.initilize(delay, text);
            ServerTipFrame.instance.create();
        },
        endWait: () => ServerTipFrame.instance.close(),
        lock: text => LockFrame.instance.create(text),
        unlock: () => LockFrame.dispose(),
        rewards: list => RewardGetFrame.instance.create(list),
        trouble: line => TroubleFrame.addTip(line),
        audio: name => SoundManager.audio.play(name),
        // `void` drops the promise: a caller of `scene` or `battle` gets no sign of when the
        // change has finished.
        scene: (id, param, save, effect) => void SceneManager.instance.create(id, param, save, effect),
        battle: (location, data, save, effect) => void SceneManager.instance.createBattle(location, data, save, effect),
    } satisfies typeof Notice);
    saveWhenLeft();
    // Gives the drop code a factory for its display items, so the model need not import the UI
    // class.
    DropUtils.newItem = index => new DropItem(index);
    // Awaited last, so `connect` resolves only once the tables are filled; the cast does not check
    // the document's shape.
    await ConfigGame.instance.initilize(document as Tables);
}

/** Asks the native shell for the channel first, as the platform class depends on it. */
export async function choosePlatform(): Promise<void> {
    // Has to come before the channel is asked for, since the simulated host must be there to
    // answer.
    if (import.meta.env.VITE_STAND_INS === "1") await openStandIns();
    await ChannelProxy.instance.initilize();
    // `platform` is a live import binding, so the next line already sets up the object chosen
    // here.
    setPlatform(platformOf(ConstData.PLATFORM, ChannelProxy.instance.curInfo.id));
    await platform.setup();
    await OptionProxy.instance.recallVolumes();
}

/** Simulates the host for development builds in a browser. */
async function openStandIns(): Promise<void> {
    const { openSdk, openShell } = await import("./platform/standIns");
    if (ConstData.PLATFORM === 1) openShell();
    if (ConstData.PLATFORM === 2) openSdk();
}

/**
 * The channel counts only for kind 1: kind 1 with channel RZ gives `RZPlatform`, while kind 2
 * gives `QSWebPlatform` whatever the channel. Any other kind, such as the default 0, falls back to
 * `BasePlatform`.
 */
function platformOf(kind: number, channel: number): BasePlatform {
    if (kind === 1) return channel === Channel.RZ ? new RZPlatform() : new NativePlatform();
    return kind === 2 ? new QSWebPlatform() : new BasePlatform();
}

/** Only builds made for it have the developer console. */
export async function installConsole(): Promise<void> {
    // Vite puts the flag's value in at build time as a string, hence the comparison with "1"; an
    // unset flag also returns here, before the console's module is requested.
    if (import.meta.env.VITE_CONSOLE !== "1") return;
    const { ConsoleHandler } = await import("./admin/ConsoleHandler");
    new ConsoleHandler().initilize();
}
