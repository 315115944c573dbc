global using Engine;
global using static Engine.Life;
