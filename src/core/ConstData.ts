import { Ink } from "../engine/inks";
import { TipGroup } from "./load/TipGroup";

const env = import.meta.env;
const page = typeof location === "undefined" ? "http://localhost/" : location.href;

/** The build's constants; addresses are relative to the page unless the environment names others. */
export class ConstData {
    static readonly DESIGN_WIDTH = 960;
    static readonly DESIGN_HEIGHT = 540;

    static URL_RES: string = env.VITE_URL_RES ?? "res/";
    static URL_API: string = env.VITE_URL_API ?? "server/api/";
    static URL_WS: string = env.VITE_URL_WS ?? new URL("wss/", page).href.replace(/^http/, "ws");
    /** Sign-in page of events outside the game. */
    static URL_EVENT: string = env.VITE_URL_EVENT ?? "";
    static RESOURCE = "resource/";
    static AUDIO_ROOT = "resource/audio/";
    static MUSIC_ROOT = "resource/music/";

    /** Characters in front of the configuration document that do not belong to it. */
    static readonly LOG_NUM = 5;
    static VER_SERVER = 0;
    static readonly VER_CLIENT = 101;

    /** 1 the native shell, 2 the web page with the channel SDK, any other the plain web game. */
    static PLATFORM = Number(env.VITE_PLATFORM ?? 0);
    static WEB_CHANNEL = Number(env.VITE_WEB_CHANNEL ?? 0);
    static TEST = env.VITE_TEST === "1";
    static readonly KEY_LOGIN = "KEY_LOGIN";

    /** Colours by quality. */
    static readonly COLOR: readonly Ink[] = [Ink.plain, Ink.good, Ink.blue, Ink.pink, Ink.gold, Ink.lack];

    /** Attributes whose rolled values are whole numbers. */
    static readonly INT_ATT = [0, 1, 2, 3, 4, 5, 6, 14, 15, 17, 18, 19];
    /** What a point of each attribute is worth in the score of an equipment piece. */
    static readonly EQUIP_ATT_SCORE = [100, 100, 100, 0.5, 10, 15, 15, 50, 500, 500, 40, 40, 50, 50, 10, 50, 1000, 20, 0, 60];
    /** Function types of goods that the depot can open. */
    static readonly DEPOT_PROP_DOT = [1, 3, 4, 5];

    static readonly GROUP_HOME = new TipGroup(["animation", "home", "army", "role"], "GROUP_HOME");
    static readonly GROUP_BATTLE = new TipGroup(["battle", "bullet", "skill", "pet", "realm"], "GROUP_BATTLE");
    static readonly GROUP_NPC = new TipGroup(["bird", "npc"], "GROUP_NPC");
    static readonly GROUP_FUBEN = new TipGroup(["battle", "fuben"], "GROUP_FUBEN");
    static readonly GROUP_BIRDPK = new TipGroup(["bird", "birdpk"], "GROUP_BIRDPK");
    static readonly GROUP_PHONE = new TipGroup(["phone", "hell"], "GROUP_PHONE");
    static readonly GROUP_SOLO = new TipGroup(["duel", "birdpk"], "GROUP_SOLO");
    static readonly DUEL = new TipGroup(null, "duel");
    static readonly TITLE = new TipGroup(null, "title");
    static readonly WORLD = new TipGroup(null, "world");
    static readonly TOWER = new TipGroup(null, "tower");
    static readonly HELL = new TipGroup(null, "hell");
    static readonly LAND = new TipGroup(null, "land");
    static readonly MALL = new TipGroup(null, "mall");
    static readonly ACTIVITY = new TipGroup(null, "activity");
    static readonly PET = new TipGroup(null, "pet");
    static readonly POLICY = new TipGroup(null, "policy");
    static readonly UNION = new TipGroup(null, "union");
    static readonly REALM = new TipGroup(null, "realm");
    static readonly SECRET = new TipGroup(null, "secret");
    static readonly SERBOSS = new TipGroup(null, "boss");

    static initilize(): void {
        if (ConstData.TEST)
            ConstData.URL_API = ConstData.URL_API.replace("/server/api/", "/test/api/").replace(/^server\/api\//, "test/api/");
    }

    /** Where the game's pages are, such as the agreement: beside the API, as the native shell has its own page elsewhere. */
    static get site(): string {
        return new URL("../..", new URL(ConstData.URL_API, page)).href;
    }

    static get isWeb(): boolean {
        return ConstData.PLATFORM !== 1;
    }
}
