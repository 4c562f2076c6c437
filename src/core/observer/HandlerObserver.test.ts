import { describe, expect, it } from 'vitest';
import { ANotification } from './ANotification';
import { HandlerObserver } from './HandlerObserver';
import { Observer } from './Observer';

/** A router whose observers record what they receive. */
function table() {
  const router = new HandlerObserver();
  const calls: string[] = [];
  let last = 0;
  const observe = (who: string, then?: () => void, once = false) => {
    const onNotification = () => {
      calls.push(who);
      then?.();
    };
    return new Observer(onNotification, { hashCode: ++last }, undefined, once);
  };
  const add = (name: string, who: string, then?: () => void, once = false) => {
    const observer = observe(who, then, once);
    router.registerObserver(name, observer);
    return observer;
  };
  const post = (name: string) => {
    calls.length = 0;
    router.notifyObservers(new ANotification(name));
    return calls.join(' ');
  };
  return { router, calls, observe, add, post };
}

describe('a delivery', () => {
  it('reaches all observers in order of subscription, nested posts first', () => {
    const { router, add, post } = table();
    add('A', 'a1', () => router.notifyObservers(new ANotification('B')));
    add('A', 'a2');
    add('B', 'b');
    expect(post('A')).toBe('a1 b a2');
    expect(post('nobody listens')).toBe('');
    expect([...router.m_pObserverMap.keys()]).toEqual(['A', 'B']);
  });

  it('skips observers that are removed during a post, and calls new ones from the next post on', () => {
    const { router, add, post } = table();
    add('A', 'a', () => {
      router.removeObserver('A', gone);
      add('A', 'new');
    });
    const gone = add('A', 'gone');
    add('A', 'z');
    expect(post('A')).toBe('a z');
    expect(post('A')).toBe('a z new');
  });

  it("keeps an observer's other names when it is removed from one", () => {
    const { router, add, post } = table();
    const both = add('A', 'both');
    router.registerObserver('B', both);
    router.removeObserver('A', both);
    expect([post('A'), post('B')]).toEqual(['', 'both']);
  });
});

describe('a once-observer', () => {
  it('runs once, even if a post is nested before or inside its call', () => {
    const { router, add, post } = table();
    const postAgain = (times: number) => () => times-- > 0 && router.notifyObservers(new ANotification('A'));
    add('A', 'first', postAgain(1));
    add('A', 'once', postAgain(1), true);
    expect(post('A')).toBe('first first once first');
    expect(post('A')).toBe('first');
  });

  it('keeps observers that its context registers inside the call', () => {
    const { router, calls, post } = table();
    const context = { hashCode: 1 };
    const ask = (who: string, then?: () => void) => {
      const onNotification = () => {
        calls.push(who);
        then?.();
      };
      router.registerObserver('reply', new Observer(onNotification, context, undefined, true));
    };
    ask('one', () => ask('two'));
    expect(post('reply')).toBe('one');
    expect(post('reply')).toBe('two');
    expect(post('reply')).toBe('');
  });
});

it('removes and replaces the newest observer of a context, and forgets an empty name', () => {
  const { router, add, observe, post } = table();
  const a = add('A', 'a');
  add('A', 'b');
  router.registerObserver('A', new Observer(a.notify, a.context));
  expect(post('A')).toBe('a b a');
  router.removeObserver('A', a);
  expect(post('A')).toBe('a b');

  const better = observe('better');
  better.context = a.context;
  router.replaceObserver('A', better);
  router.replaceObserver('A', observe('new'));
  expect(post('A')).toBe('better b new');

  for (const left of router.m_pObserverMap.get('A')!) router.removeObserver('A', left);
  expect(router.m_pObserverMap.has('A')).toBe(false);
});
