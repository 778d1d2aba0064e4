global using Vantor.Engine;
global using Vantor.Model;
// Both libraries below can speak; the game has one log, and the model's lines are passed on to it.
global using Log = Vantor.Engine.Log;
