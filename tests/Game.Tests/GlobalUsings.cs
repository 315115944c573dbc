global using Engine;
global using R;
global using static Engine.Life;
global using tarn.home;
global using R.MapEvent;
global using Tests;
