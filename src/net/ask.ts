import type { AnyReq, BaseReq } from "./BaseReq";
import { HttpProxy } from "./HttpProxy";

/** Any request with this result; it may need these values to be sent. */
export type Question<Result extends unknown[], Values extends unknown[]> = AnyReq &
    Pick<BaseReq<never, Result>, "initCallback"> & { send?(...values: Values): void };

/** Sends a request and waits for what its callback gets; null when it ends without an accepted reply. */
export function ask<Result extends unknown[], Values extends unknown[]>(
    request: Question<Result, Values>,
    ...values: Values
): Promise<Result | null> {
    return new Promise(done => {
        request.initCallback(
            (...result) => done(result),
            null,
            () => done(null),
        );
        if (request.send) request.send(...values);
        else HttpProxy.instance.send(request, false);
    });
}
