@echo off
setlocal
pushd "%~dp0"
echo Building the game and its tests ...
dotnet build -c Release --nologo -v q Lanternline.slnx && dotnet authoring\bin\Release\net10.0\authoring.dll build && dotnet tests\runs\bin\Release\net10.0\tests.dll
set result=%errorlevel%
popd
exit /b %result%
