@echo off
setlocal
pushd "%~dp0"
dotnet build -c Release --nologo -v q benchmarks && dotnet authoring\bin\Release\net10.0\authoring.dll build 1>&2 && dotnet benchmarks\bin\Release\net10.0\bench.dll %*
set result=%errorlevel%
popd
exit /b %result%
