import type { Reply } from "../api/Api";
import type { Beside } from "../api/store";
import { HttpLoader } from "../HttpLoader";
import { Session } from "../Session";
import { StoreProxy } from "../store/StoreProxy";
import { TokenReq } from "../TokenReq";
import { TimeProxy } from "./TimeProxy";

/** Asks for the server's time beside all other requests; the player does not notice. */
export class Server_Time_Req extends TokenReq<"getstamp"> {
    /** A request is running. */
    isLock = false;
    private readonly loader = new HttpLoader();

    constructor() {
        super("getstamp");
        this.loader.initCallback(this.handleComplete, null, this);
    }

    send(): void {
        this.isLock = true;
        void this.loader.send(this).finally(() => {
            this.isLock = false;
        });
    }

    protected override get beside(): Partial<Beside> {
        return { known: Session.known() };
    }

    private handleComplete({ timestamp }: Reply): void {
        // he may have left meanwhile
        if (!Number.isFinite(timestamp) || !TimeProxy.instance.active) return;
        StoreProxy.instance.store.timestamp = timestamp;
        TimeProxy.instance.checkOffline();
    }
}
