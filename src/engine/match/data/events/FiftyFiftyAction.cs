/*
 * Lists the ways to contest a fifty-fifty; FiftyFiftyMEEvent casts stored ints to it.
 */
namespace ME;

public enum FiftyFiftyAction { Control = 0, Header = 1, Kick = 2 }
