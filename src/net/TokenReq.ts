import type { Answered, Route } from "./api/Api";
import type { Beside } from "./api/store";
import { BaseReq } from "./BaseReq";
import { Session } from "./Session";

/** A request of a player whose save is open. */
export class TokenReq<R extends Route, Result extends unknown[] = [content: Answered<R>]> extends BaseReq<R, Result> {
    override get sendData(): string {
        return JSON.stringify({ token: Session.token(), content: this.source_data, ...this.beside });
    }

    /** Fields sent along with the payload. */
    protected get beside(): Partial<Beside> {
        return {};
    }
}
